export * from './RadioButton';
export * from './RadioButtonList';
