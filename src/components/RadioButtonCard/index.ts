export * from './RadioButtonCard';
