export * from './BackiePhoto';
