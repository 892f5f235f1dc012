export * from './CircleView';
