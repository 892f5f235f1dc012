export type { ListedProduct } from './listedProduct';
export { ShopItem } from './ShopItem';
