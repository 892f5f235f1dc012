export * from './Scaffold';
export * from './Screen';
