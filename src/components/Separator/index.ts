export * from './Separator';
export * from './Spacing';
