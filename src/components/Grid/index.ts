export * from './Column';
export * from './Grid';
export * from './Row';
