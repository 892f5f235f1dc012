export * from './ApplePayDisabledModal';
