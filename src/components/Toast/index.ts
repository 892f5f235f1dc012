export { useStandingToast, useStandingToastBottom } from './StandingToast';
export * from './ToastProvider';
export * from './useToastError';
export * from './useToastSuccess';
export type { ToastOptions } from './Toast';
export * from './useOutcomeToast';
export * from './useRenewalErrorToast';
