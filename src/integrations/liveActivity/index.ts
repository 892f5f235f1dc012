export { LiveActivityEventsRecord, useLiveActivity } from './useLiveActivity';
