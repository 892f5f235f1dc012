export * from './PillMultiSelect';
