export { useStandingToast, useStandingToastHeight, useStandingToastReach } from './StandingToast';
export { useToastsBelow } from './headers';
export * from './ToastProvider';
export * from './useToastError';
export type { ToastOptions } from './Toast';
export * from './useOutcomeToast';
export * from './useRenewalErrorToast';
