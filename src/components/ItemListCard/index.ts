export * from './ItemListCard';
