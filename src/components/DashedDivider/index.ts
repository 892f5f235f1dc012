export * from './DashedDivider';
