export * from './RecommendedForYou';
export type { RecommendedItem } from './Recommendation';
