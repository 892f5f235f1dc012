export * from './PropertyCheck';
