export * from './CreditsInfoModal';
