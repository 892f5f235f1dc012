export { LiveActivityEventsRecord, useLiveActivity, useLiveActivityPress } from './useLiveActivity';
