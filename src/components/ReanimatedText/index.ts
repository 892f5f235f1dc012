export * from './ReanimatedText';
