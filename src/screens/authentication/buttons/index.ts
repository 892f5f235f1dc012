export * from './AppleAuthButton';
export * from './AuthButton';
export * from './GoogleAuthButton';
