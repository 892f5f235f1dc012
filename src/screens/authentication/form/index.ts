export * from './CredentialFields';
export * from './EmailField';
