export * from './ShortButton';
