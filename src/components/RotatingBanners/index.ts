export * from './RotatingBanners';
