export * from './ErrorBoundary';
export * from './FaultNotice';
