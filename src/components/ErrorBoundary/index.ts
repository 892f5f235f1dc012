export * from './ErrorBoundary';
export * from './FaultNotice';
export * from './SectionBoundary';
