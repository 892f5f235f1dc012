import { StyleSheet, View } from 'react-native';

import { ArrowIcon } from '@/assets/icons';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { go } from '@/navigation/go';
import { SUBSCRIPTION_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { ReactivateButton } from './ReactivateButton';
import type { Row } from './rows';
import { datesOf, itemCountOf, nameOf, reactivationEventsOf } from './rows';

export function SubscriptionsListItem({
  subscription,
  showSubscriptionReactivation = Boolean(reactivationEventsOf(subscription)),
}: Row) {
  const name = nameOf(subscription);
  const itemCount = itemCountOf(subscription);
  const label = strings.formatString(strings.SUBSCRIPTION.subscriptionProductAccLabel, name);
  const open = () => go(SUBSCRIPTION_SCREEN, { subscriptionId: subscription.id });

  return (
    <Card style={styles.card}>
      <TouchableOpacity role="button" style={styles.row} onPress={open}>
        <View accessibilityLabel={label} accessibilityHint={label} style={styles.texts}>
          <Text type="H2" style={styles.name}>
            {name}
          </Text>
          {itemCount && <Text>{itemCount}</Text>}
          {datesOf(subscription).map((line) => (
            <Text key={line} type="P3_SLH" color={Colors.textColor4}>
              {line}
            </Text>
          ))}
        </View>
        <Image aria-hidden isLocalSvg source={ArrowIcon} style={styles.arrow} />
      </TouchableOpacity>
      {showSubscriptionReactivation && (
        <ReactivateButton subscription={subscription} style={styles.reactivate} onReactivated={open} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg, padding: spacing['2xl'] },
  texts: { flex: 1, gap: spacing['3xs'] },
  name: { textTransform: 'uppercase' },
  arrow: { width: 22, height: 22, tintColor: Colors.ctaColor1 },
  reactivate: { marginTop: -spacing.xl, marginBottom: spacing['2xs'], marginHorizontal: spacing['2xl'] },
});
