export * from './Pager';
export * from './useAutoPlay';
