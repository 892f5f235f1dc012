export { useDYChoice, useDYPencilBanner, useDYProductRecommendations } from './choices';
export { DynamicYieldStorage } from './dynamicYieldStorage';
export * from './selectors';
export { useDYChoose } from './useDYChoose';
export { useDYEvent } from './useDYEvent';
