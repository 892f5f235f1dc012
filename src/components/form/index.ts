export * from './useForm';
export * from './useInputProps';
export * from './useValidator';
