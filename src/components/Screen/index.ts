export * from './Scaffold';
export * from './Screen';
export * from './useFreeEdges';
