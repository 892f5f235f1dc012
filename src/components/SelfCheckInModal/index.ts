export * from './SelfCheckInModal';
