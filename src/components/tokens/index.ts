export * from './colors';
export * from './commonStyles';
export * from './metrics';
export * from './responsive';
export * from './shadows';
export * from './spacing';
export * from './typography';
