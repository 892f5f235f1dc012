export { useDYChoice, useDYPencilBanner, useDYProductRecommendations } from './choices';
export { DynamicYieldStorage } from './dynamicYieldStorage';
export * from './selectors';
export { useDYChoose } from './useDYChoose';
export { useDYEngage } from './useDYEngage';
export { useDYEvent } from './useDYEvent';
