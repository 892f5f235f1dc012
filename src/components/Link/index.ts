export * from './Link';
export * from './linkTo';
