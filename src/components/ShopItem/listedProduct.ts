import { productTypes } from '@/text/constants';

/** What a card reads of a product. Lists of different origin name the same facts differently, and none has them all. */
export interface ListedProduct {
  code?: string;
  /** Wins over `product_type`. */
  type?: string | null;
  product_type?: string;
  name?: string;
  description?: string;
  short_description?: string;
  price?: number | null;
  mediaId?: number | null;
  image_url?: string;
  images?: { small?: string; pdp?: string };
  thumb?: string;
  imagery?: { small?: { url?: string } };
}

export const typeOf = ({ type, product_type }: ListedProduct) => type || product_type;

/** The address of the picture. Gift cards look best as on their page, the rest as the media objects have them. */
export function pictureOf(item: ListedProduct, mediaUrl?: string) {
  const { image_url, images, thumb, imagery } = item;
  const isGiftCard = [item.type, item.product_type].includes(productTypes.GIFTCARD);
  return (
    (isGiftCard && images?.pdp) || mediaUrl || image_url || images?.small || thumb || imagery?.small?.url
  );
}

export function shownDescription({ type, description = '', short_description }: ListedProduct) {
  return (type === productTypes.BREVANE && short_description) || description;
}
