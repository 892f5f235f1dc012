import { useDYEngage, useDYProductRecommendations } from '@/integrations/personalisation';
import { go } from '@/navigation/go';
import { PDP_SCREEN } from '@/navigation/routes';
import { isForSale } from '@/text/forSale';

interface Product {
  id?: string | number;
  code?: string;
  name?: string;
  description?: string;
  image_url?: string;
  imageUrl?: string;
  productType?: string;
  slotId?: string;
}

const asItem = ({ id, code, name, description, imageUrl, image_url, productType, slotId }: Product) => ({
  id: String(id ?? code),
  code,
  title: name ?? '',
  subtitle: description ?? '',
  imageUrl: imageUrl ?? image_url ?? '',
  productType,
  slotId,
});

/** A campaign's products where it has some, or else the back end's, as items of a carousel. */
export function useOfferedProducts(selector: string, fromServer: Product[]) {
  const { dyProductRecommendations } = useDYProductRecommendations({ selector });
  const { engageDYMutation } = useDYEngage();
  const isPersonalised = dyProductRecommendations.length > 0;
  const products: Product[] = isPersonalised ? dyProductRecommendations : fromServer;

  return {
    items: products.filter(({ code, productType: type }) => isForSale({ code, type })).map(asItem),
    openProduct({ code, slotId }: Product) {
      if (isPersonalised) engageDYMutation({ slotId });
      go(PDP_SCREEN, { code });
    },
  };
}
