export * from './ButtonOutlineWithIcon';
