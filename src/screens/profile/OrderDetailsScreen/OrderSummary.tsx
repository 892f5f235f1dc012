import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import type { OrderDetails } from '@/data/records/order';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import type { Id } from '@/navigation/parameters';
import { strings } from '@/text/strings';

import { placedText, statusText } from '../orderTexts';

const texts = strings.ORDER_DETAILS_SCREEN;

export function OrderSummary({ orderId, order }: { orderId: Id; order: OrderDetails }) {
  const { created_at: createdAt, invoice, trackingUrl } = order;
  const { trackEvent } = useAnalytics();

  function track(url: string) {
    trackEvent({ eventName: 'TRACK_ORDER_FROM_ORDER_DETAILS' });
    go('TrackOrderWebViewScreen', { trackingUrl: url });
  }

  return (
    <View
      role="group"
      accessibilityLabel={texts.orderSummaryLabel}
      accessibilityHint={texts.orderSummaryLabel}
      style={styles.summary}
    >
      <Text type="H3" color={Colors.textColor4} testID={testIds.ORDER.date}>
        {placedText(createdAt)}
      </Text>
      <Text type="H2_B" role="heading" testID={testIds.ORDER.title}>
        {strings.formatString(texts.order, orderId)}
      </Text>
      <Text type="H3" color={Colors.textColor4} style={styles.label}>
        {texts.status}
      </Text>
      <Text testID={testIds.ORDER.status} style={styles.status}>
        {statusText(invoice?.order_status)}
      </Text>
      {!!trackingUrl && <TextButton text={texts.trackOrder} onTap={() => track(trackingUrl)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { alignItems: 'flex-start', gap: spacing['4xs'], paddingVertical: spacing['2xs'] },
  label: { marginTop: spacing.sm },
  status: { textTransform: 'capitalize' },
});
