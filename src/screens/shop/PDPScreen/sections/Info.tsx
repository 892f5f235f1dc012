import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';

import { InfoBrevane } from './InfoBrevane';

/** A product's highlights. */
export const Info = memo(function Info({ details, showBRV }: { details: string[]; showBRV: boolean }) {
  return (
    <>
      <View style={styles.list}>
        {details.map((detail) => (
          <Text key={detail}>• {detail}</Text>
        ))}
      </View>
      {showBRV && <InfoBrevane />}
    </>
  );
});

const styles = StyleSheet.create({
  list: { gap: spacing['4xs'], marginTop: spacing['2xl'], marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION },
});
