export * from './VqMessage';
