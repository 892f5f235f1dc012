export * from './PlaceholderView';
