export * from './DashboardContentWrapper';
export * from './dashboardSelectors';
export * from './ScreenSection';
