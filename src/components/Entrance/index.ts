export * from './Entrance';
