export * from './TimeRange';
