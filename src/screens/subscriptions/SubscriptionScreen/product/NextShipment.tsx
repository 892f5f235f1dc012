import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { cardStyles } from '@/components/Card';
import { Chevron } from '@/components/Chevron';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { containerStyles, spacing } from '@/components/tokens';
import { useLoyaltyInfo } from '@/data/queries/subscriptions';
import { strings } from '@/text/strings';

import { AutoRenewSection } from './AutoRenewSection';
import { NextShipmentPreview } from './NextShipmentPreview';
import { NextShipmentProductList } from './NextShipmentProductList';
import type { PaidSubscription } from './payment';
import { useItemChanges } from './useItemChanges';

const { nextShipmentLabel: label, item, items: manyItems } = strings.SUBSCRIPTION;

/** What the next box holds: all of it to be changed, or folded to a row of pictures. */
export function NextShipment({ subscription, payment }: PaidSubscription) {
  const [isCollapsed, setIsCollapsed] = useState(false);
  const changes = useItemChanges(subscription);
  const { loyaltyInfo } = useLoyaltyInfo({ shouldFetchData: true });
  const count = changes.items.length;

  return (
    <View
      testID={label}
      accessibilityLabel={label}
      accessibilityHint={label}
      style={[cardStyles.container, styles.card]}
    >
      <TouchableOpacity
        role="button"
        aria-expanded={!isCollapsed}
        style={styles.header}
        onPress={() => setIsCollapsed(!isCollapsed)}
      >
        <Text type="H2" style={styles.title}>{`${label} (${count} ${count > 1 ? manyItems : item})`}</Text>
        <Chevron direction={isCollapsed ? 'down' : 'up'} />
      </TouchableOpacity>
      {isCollapsed ? (
        <NextShipmentPreview items={changes.items} />
      ) : (
        <>
          <NextShipmentProductList subscription={subscription} payment={payment} {...changes} />
          <AutoRenewSection rewardsBalance={loyaltyInfo?.balanceCredit ?? 0} payment={payment} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.lg, paddingTop: spacing['2xs'] },
  header: {
    ...containerStyles.centerSpacedRowContainer,
    minHeight: 44,
    paddingRight: spacing['2xs'],
    gap: spacing['2xs'],
  },
  title: { flex: 1 },
});
