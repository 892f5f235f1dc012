export * from './FullScreenLoader';
export * from './Loader';
