import { useMemo } from 'react';
import { z } from 'zod';

import type { SiteMessage } from '@/data/records/customer';
import { useSession } from '@/data/session/useSession';

/** The content chosen for a selector, if there is some and it has the expected shape. */
export function useDYChoice<Content>(selector: string, shape: z.ZodType<Content>): Content | undefined {
  const content = useSession(({ dyData }) => dyData?.[selector]);
  return useMemo(() => shape.safeParse(content).data, [content, shape]);
}

const text = z.string().optional().catch(undefined);
const ChosenProduct = z.looseObject({
  sku: text,
  code: text,
  name: text,
  description: text,
  image_url: text,
  productType: text,
});

/** A slot without a product is left out, and costs the others nothing. */
const Slots = z.object({
  slots: z.array(z.object({ slotId: text, sku: text, productData: ChosenProduct.optional() }).catch({})),
});

/** The products chosen for a place, ready for a carousel. */
export function useDYProductRecommendations({ selector }: { selector: string }) {
  const choice = useDYChoice(selector, Slots);
  const dyProductRecommendations = useMemo(
    () =>
      (choice?.slots ?? []).flatMap(({ productData, sku, slotId }) =>
        productData ? [{ ...productData, id: productData.sku ?? sku, slotId }] : [],
      ),
    [choice],
  );
  return { dyProductRecommendations };
}

const PencilBanner = z.object({ siteMessages: z.array(z.string()) });

/** The banner texts chosen for a screen, as site messages without topics; absent when there are none. */
export function useDYPencilBanner({ selector }: { selector: string }) {
  const choice = useDYChoice(selector, PencilBanner);
  const dySiteMessages = useMemo(
    () => choice?.siteMessages.map((message): SiteMessage => ({ message, topics: [] })),
    [choice],
  );
  return { dySiteMessages };
}
