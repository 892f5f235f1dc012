import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import { updateSubscriptionColor } from '@/data/requests/subscription';
import { isCanceledSubscription } from '@/data/selectors/subscriptionPredicates';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { strings } from '@/text/strings';

import { SubscriptionScreenSection } from '../kit/SubscriptionScreenSection';

import type { Membership } from './tiers';

/** The shade that Color+ ships. Another is chosen in the try-on. */
export function ChangeColorModule({ membership }: { membership: Membership }) {
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const update = useAction(updateSubscriptionColor);
  const shade = membership.items?.find(({ isAttachment }) => isAttachment === false)?.product;
  const picture = shade?.images?.small;
  const isFixed = isCanceledSubscription(membership) || update.isRunning;

  const change = () => {
    trackEvent({ eventName: 'COLOR_PLUS_CHANGE_COLOR_CLICKED' });
    const originalProductCode = shade?.code?.split('_').at(-1);
    go('TryHairColorScreen', {
      originalProductCode,
      onHairColorSelect: async ({ id, code }) => {
        if (code === originalProductCode) return;
        const change = { subscriptionId: membership.id, productId: Number(id), productCode: code };
        report(await update.run(change));
      },
    });
  };

  return (
    <View style={styles.block}>
      <SubscriptionScreenSection title={strings.CHANGE_COLOR_MODULE.yourColor}>
        <View style={styles.row}>
          {!!picture && <Image source={{ uri: picture }} style={styles.picture} />}
          <Text numberOfLines={2} style={styles.name}>
            {shade?.name}
          </Text>
          <Button
            secondary
            title={strings.COMMON.change}
            disabled={isFixed}
            loading={update.isRunning}
            style={styles.change}
            textStyle={styles.link}
            onPress={change}
          />
        </View>
      </SubscriptionScreenSection>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: spacing.lg, backgroundColor: Colors.uiColor1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  picture: { width: 64, height: 64 },
  name: { flex: 1 },
  change: { alignSelf: 'center' },
  link: { textDecorationLine: 'underline' },
});
