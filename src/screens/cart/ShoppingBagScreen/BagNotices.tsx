import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { z } from 'zod';

import { SiteMessage } from '@/components/SiteMessage';
import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import type { Bag } from '@/data/records/shop';
import { ShoppingBagSelectors, useDYChoice } from '@/integrations/personalisation';

import { Divider } from './Divider';

const DYCart = z.object({ message: z.string() });
const THICK = 8;
const THIN = 3;

function useDYCart() {
  return { dyCartMessage: useDYChoice(ShoppingBagSelectors.CART, DYCart)?.message ?? null };
}

/** Between the lines and the sums: a message chosen for the customer, or else the notices that came with her bag. */
export function BagNotices({ cartMessages }: { cartMessages?: Bag['cartMessages'] }) {
  const { dyCartMessage } = useDYCart();
  return (
    <>
      <Divider height={THICK} />
      {dyCartMessage ? (
        <Text type="P3_SLH" textAlign="center" style={styles.message}>
          {dyCartMessage}
        </Text>
      ) : (
        cartMessages?.map((notice, index) => (
          <Fragment key={notice.id ?? index}>
            {index > 0 && <Divider height={THIN} />}
            <SiteMessage siteMessage={notice} containerStyle={styles.notice} />
          </Fragment>
        ))
      )}
      {Boolean(dyCartMessage || cartMessages?.length) && <Divider height={THICK} />}
    </>
  );
}

const styles = StyleSheet.create({
  message: { padding: spacing.lg },
  notice: { paddingVertical: spacing.lg },
});
