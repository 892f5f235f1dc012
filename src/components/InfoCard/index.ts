export * from './InfoCard';
