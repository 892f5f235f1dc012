export * from './ToastProvider';
export * from './useToastError';
export * from './useToastSuccess';
