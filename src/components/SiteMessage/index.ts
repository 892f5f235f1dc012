export * from './SiteMessage';
