import { StyleSheet, View } from 'react-native';

import { Html } from '@/components/Html';
import { Separator } from '@/components/Separator';
import { Colors, spacing, textStyles } from '@/components/tokens';

interface PromoMessagesProps {
  /** HTML. */
  promoMessages?: string[];
  separator?: boolean;
  /** The form that fits into a tile. */
  small?: boolean;
}

export function PromoMessages({ promoMessages, separator = false, small = false }: PromoMessagesProps) {
  if (!promoMessages?.length) return null;
  const p = { ...textStyles[small ? 'P2' : 'P1'], color: Colors.brandColor1 };
  return (
    <View>
      {promoMessages.map((message, index) => (
        // The box lies around the markup, since a message may bring paragraphs of its own.
        <View key={`${message}-${index}`} style={small ? styles.smallBox : styles.box}>
          <Html html={`<p>${message}</p>`} tagsStyles={{ p }} />
        </View>
      ))}
      {separator && <Separator containerStyle={styles.separator} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.uiColor1, paddingVertical: spacing.md, paddingHorizontal: spacing.lg },
  smallBox: {
    width: 123,
    backgroundColor: Colors.uiColor1,
    paddingVertical: spacing['4xs'],
    paddingHorizontal: spacing['2xs'],
  },
  separator: { flex: 0, marginTop: spacing.sm, marginHorizontal: spacing.lg },
});
