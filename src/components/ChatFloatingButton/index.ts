export * from './ChatFloatingButton';
