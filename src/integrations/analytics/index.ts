export { analyticsEventTable } from './events';
export type { AnalyticsEvent, LegacyEvent } from './events';
export { useAnalytics } from './useAnalytics';
