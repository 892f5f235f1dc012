export * from './TRSServicePackagesCarousel';
