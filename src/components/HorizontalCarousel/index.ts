export * from './HorizontalCarousel';
