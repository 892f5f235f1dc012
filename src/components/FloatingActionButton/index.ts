export * from './FloatingActionButton';
