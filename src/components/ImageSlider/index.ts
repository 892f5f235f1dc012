export * from './ImageSlider';
export * from './ImageView';
