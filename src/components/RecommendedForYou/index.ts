export * from './RecommendedForYou';
