export * from './Dropdown';
export * from './OptionSheet';
