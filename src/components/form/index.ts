export * from './FormField';
export * from './useCheckedForm';
export * from './useForm';
export * from './useInputProps';
export * from './useValidator';
