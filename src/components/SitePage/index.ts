export * from './SitePage';
