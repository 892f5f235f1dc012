export * from './CredentialFields';
export * from './EmailField';
export * from './FormField';
export * from './useCheckedForm';
