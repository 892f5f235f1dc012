export * from './PullToRefreshScrollView';
export * from './useRefreshControls';
