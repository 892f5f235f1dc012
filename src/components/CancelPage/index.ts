export * from './CancelPage';
