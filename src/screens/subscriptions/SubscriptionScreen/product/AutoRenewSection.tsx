import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { getSubscriptionAutoRenewal, setSubscriptionAutoRenewalAsync } from '@/data/requests/subscription';
import { getSubscriptionAutoRenewalSelector } from '@/data/selectors/subscription';
import { useAction } from '@/data/store/useAction';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { strings } from '@/text/strings';

import type { Payment } from './payment';

const texts = strings.TRESSARY_SCREEN.AUTO_RENEW_SECTION;
const SETTING = getSubscriptionAutoRenewal();

/** Whether the rewards balance goes towards every renewal. The setting is the customer's, not one subscription's. */
export function AutoRenewSection({ rewardsBalance, payment }: { rewardsBalance: number; payment: Payment }) {
  const { status } = useOwnRequest(SETTING);
  const isOn = useSelector(getSubscriptionAutoRenewalSelector);
  const save = useAction(setSubscriptionAutoRenewalAsync);
  if (status !== 'SUCCESS') return null;

  const toggle = () => payment.unlessApplePay(() => save.run(!isOn));
  return (
    // For the finger all of it is the switch; keyboard and screen reader find the switch itself.
    <Pressable accessible={false} tabIndex={-1} style={styles.card} onPress={toggle}>
      <View style={styles.texts}>
        <Text type="H3">{strings.formatString(texts.title, rewardsBalance.toFixed(2))}</Text>
        <Text type="P2">{texts.subtitle}</Text>
      </View>
      <Switch isOn={isOn} accessibilityLabel={texts.subtitle} trackColor={TRACK} onChange={toggle} />
    </Pressable>
  );
}

/** The usual grey is lost on this card. */
const TRACK = { on: Colors.ctaColor1, off: Colors.uiColor8 };

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    marginTop: spacing.lg,
    padding: spacing.lg,
    borderRadius: borderRadius.md,
    backgroundColor: Colors.uiColor11,
  },
  texts: { flex: 1, gap: spacing['2xs'] },
});
