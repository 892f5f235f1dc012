export * from './PullToRefreshScrollView';
export * from './useRefreshControls';
export * from './useRenewedRequest';
export * from './usePullToRefresh';
