export * from './ListTile';
