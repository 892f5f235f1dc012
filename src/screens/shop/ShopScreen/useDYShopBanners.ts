/*
 * Asks for the shop's banner choice against a schema that also yields the banner type, and returns
 * undefined banners while there is no choice.
 */
import { z } from 'zod';

import { ShopSelectors, useDYChoice } from '@/integrations/personalisation';

const DYShopBanner = z.object({ imageUrl: z.string(), deepLink: z.string() });
const DYShopBanners = z.object({ banners: z.array(DYShopBanner) });
export type DYShopBanner = z.infer<typeof DYShopBanner>;

/** The banners chosen for this customer. */
export function useDYShopBanners() {
  return { dyShopBanners: useDYChoice(ShopSelectors.BANNERS, DYShopBanners)?.banners };
}
