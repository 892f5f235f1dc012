import { StyleSheet, View } from 'react-native';

import { InfoModal } from '@/components/InfoModal';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { useViewEvent } from '@/navigation/useViewEvent';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

interface TotalSavingsInfoModalProps {
  /** As the back end counts it, which need not be the sum of the rows. */
  totalSavings: number;
  savings: { name: string; total?: number }[];
  hideInfoModal: () => void;
}

export function TotalSavingsInfoModal({ totalSavings, savings, hideInfoModal }: TotalSavingsInfoModalProps) {
  useViewEvent('MEMBERSHIP_SCREEN_SAVINGS_MODAL_OPENED');

  const title = strings.SUBSCRIPTION.totalSavings;
  return (
    <InfoModal title={title} onClose={hideInfoModal}>
      {savings.map(({ name, total }, place) => (
        <View key={place} style={styles.row}>
          <Text type="P3_SLH" style={styles.name}>
            {name}
          </Text>
          <Text type="P3_SLH">{formatPrice(total || 0)}</Text>
        </View>
      ))}
      <View style={[styles.row, styles.sum]}>
        <Text type="P1_B" style={styles.name}>
          {title}
        </Text>
        <Text type="P1_B">{formatPrice(totalSavings)}</Text>
      </View>
    </InfoModal>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  name: { flex: 1 },
  sum: { paddingTop: spacing.sm, borderTopWidth: 1, borderColor: Colors.uiColor5 },
});
