import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Card } from '@/components/Card';
import { DashedDivider } from '@/components/DashedDivider';
import { Image } from '@/components/Image';
import { ScreenSection } from '@/components/ScreenSection';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { AppColors, borderRadius, Colors, SCREEN_WIDTH, spacing } from '@/components/tokens';
import type { UpcomingShipment } from '@/data/records/customer';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { ORDER_DETAILS_SCREEN, SUBSCRIPTION_SCREEN } from '@/navigation/routes';
import { formatDateRange } from '@/text/dates';
import { strings } from '@/text/strings';

import { CardRow } from './CardRow';

const texts = strings.UPCOMING_SHIPMENT_VIEW;

export function UpcomingShipmentsSection({ data }: { data: UpcomingShipment[] }) {
  const { title, list } = strings.UPCOMING_SHIPMENTS_SECTION;
  return (
    <ScreenSection title={title} noContentPadding>
      <CardRow role="group" aria-label={list}>
        {data.map((shipment) => (
          <UpcomingShipmentView key={shipment.id} {...shipment} />
        ))}
      </CardRow>
    </ScreenSection>
  );
}

function UpcomingShipmentView({
  id,
  subId,
  status,
  deliveryRange,
  frequency,
  items,
  trackingUrl,
}: UpcomingShipment) {
  const { trackEvent } = useAnalytics();
  const [item] = items;
  const arrival = formatDateRange(deliveryRange?.start, deliveryRange?.end);

  const open = () => {
    trackEvent({ eventName: subId ? 'UPCOMING_SHIPMENT_SUB' : 'UPCOMING_SHIPMENT_ORDER' });
    if (subId) go(SUBSCRIPTION_SCREEN, { subscriptionId: subId });
    else go(ORDER_DETAILS_SCREEN, { orderId: id });
  };
  const track = (address: string) => {
    trackEvent({ eventName: 'TRACK_ORDER_FROM_DASHBOARD' });
    go('TrackOrderWebViewScreen', { trackingUrl: address });
  };

  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Image
          source={item?.image ? { uri: item.image.url } : images.ITEM_PLACEHOLDER}
          defaultSource={images.ITEM_PLACEHOLDER}
          style={styles.image}
        />
        <View style={styles.texts}>
          <Text type="P3_B_SLH" numberOfLines={2} style={styles.name}>
            {item?.name}
          </Text>
          <Text type="P2" color={Colors.textColor4}>
            {frequency ? strings.formatString(texts.frequencyLabel, frequency) : texts.oneTimeLabel}
          </Text>
        </View>
      </View>
      <DashedDivider />
      <View style={[styles.row, styles.order]}>
        <View style={styles.texts}>
          <Text type="P3_SLH">{strings.formatString(texts.orderNo, id)}</Text>
          {status !== 'shipped' && (
            <Text type="P2_B" style={styles.status}>
              {status}
            </Text>
          )}
          {status === 'shipped' && arrival !== '' && (
            <Text type="P2_B" color={AppColors.statusGreen}>
              {strings.formatString(texts.estimatedArrival, arrival)}
            </Text>
          )}
        </View>
        <View style={styles.links}>
          <TextButton text={subId ? texts.manageBtn : texts.orderDetailsBtn} onTap={open} />
          {!!trackingUrl && <TextButton text={texts.trackOrder} onTap={() => track(trackingUrl)} />}
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 0.8 * SCREEN_WIDTH, padding: spacing.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  order: { minHeight: 60 },
  image: { width: 48, height: 48, borderRadius: borderRadius.sm },
  texts: { flex: 1, gap: spacing['4xs'] },
  name: { textTransform: 'uppercase' },
  status: { textTransform: 'capitalize' },
  // Further apart than their touch areas reach.
  links: { alignItems: 'flex-end', gap: spacing.lg },
});
