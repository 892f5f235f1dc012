export * from './ImageMarker';
