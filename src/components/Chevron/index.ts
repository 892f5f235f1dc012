export * from './Chevron';
