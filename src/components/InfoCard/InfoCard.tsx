import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FramedCard } from '@/components/Card';
import { Column, Row } from '@/components/Grid';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';

/** A "split" entry shows its title beside the data, a "full" one the data alone across the card. */
export type InfoEntry = { type: 'split' | 'full'; title: string; data: ReactNode };

export function InfoCard({ info }: { info?: InfoEntry[] }) {
  if (!info) return null;
  return (
    <FramedCard noShadow>
      <Column gap={spacing['2xs']}>
        {info.map((entry, index) =>
          entry.type === 'split' ? (
            <SplitEntry key={index} {...entry} />
          ) : (
            <View key={index}>{entry.data}</View>
          ),
        )}
      </Column>
    </FramedCard>
  );
}

const SplitEntry = ({ title, data }: InfoEntry) => (
  <Row mainAxisAligment="space-between">
    <Row flex={4}>
      <Text type="P3" color={Colors.textColor3}>
        {title}
      </Text>
    </Row>
    <Row flex={6} mainAxisAligment="space-between">
      {typeof data === 'string' ? (
        <Text type="P3_B" textAlign="left" style={styles.text}>
          {data}
        </Text>
      ) : (
        data
      )}
    </Row>
  </Row>
);

// In a browser a long e-mail address breaks only where the text may become narrower than it.
const styles = StyleSheet.create({ text: { flexShrink: 1, minWidth: 0 } });
