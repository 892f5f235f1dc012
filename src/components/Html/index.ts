export * from './Html';
