/*
 * Reads the home tab's campaign choice and checks its shape with zod, then gathers the numbered
 * pictures into one list.
 */
import { z } from 'zod';

import { DashboardSelectors, useDYChoice } from '@/integrations/personalisation';

const optionalImage = z.string().nullish();
/**
 * Missing, null and empty addresses drop out and the rest keep their order: 'a', null, 'b' become
 * ['a', 'b']. An empty heroImage1 passes too, so heroImages can be empty.
 */
const Customization = z
  .object({
    heroImage1: z.string(),
    heroImage2: optionalImage,
    heroImage3: optionalImage,
    heroImage4: optionalImage,
    heroImage5: optionalImage,
    heroImage6: optionalImage,
    welcome: z.string(),
    membershipUpsellTitle: z.string(),
    membershipUpsellSubtitle: z.string(),
  })
  .transform(({ welcome, membershipUpsellTitle, membershipUpsellSubtitle, ...pictures }) => ({
    welcome,
    membershipUpsellTitle,
    membershipUpsellSubtitle,
    heroImages: Object.values(pictures).flatMap((address) => address || []),
  }));

/** The pictures and words that a campaign chose for this customer's home tab, if any. */
export const useDYDashboardCustomization = () => useDYChoice(DashboardSelectors.CUSTOMIZATION, Customization);
