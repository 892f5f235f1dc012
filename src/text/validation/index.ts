export * from './inputValidator';
export * from './validate';
export * from './validationPatterns';
