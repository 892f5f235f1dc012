export * from './EmailField';
export * from './FormField';
export * from './PasswordField';
export * from './useCheckedForm';
