/*
 * Shows the founder's letter between two thin lines: an opening, bullets, an ending, then photo
 * and signature. It takes no props, so it reads the same for every order.
 */
import { StyleSheet, View } from 'react-native';

import founder from '@/assets/images/founder.webp';
import founderSignature from '@/assets/images/founderSignature.webp';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.CHECKOUT.completeCheckout;

/**
 * Each bullet's text is also its key, so two equal bullets would clash. The mark is a plain full
 * stop, hidden from screen readers.
 */
export const FounderMessage = () => (
  <View style={styles.message}>
    <Text type="P2_SLH">{texts.founderMessageBeginning}</Text>
    {texts.founderMessageBullets.map((bullet) => (
      <View key={bullet} style={styles.bullet}>
        <Text aria-hidden style={styles.mark}>
          .
        </Text>
        <Text type="P2_SLH" style={styles.bulletText}>
          {bullet}
        </Text>
      </View>
    ))}
    <Text type="P2_SLH">{texts.founderMessageEnd}</Text>
    <View style={styles.signed}>
      <Image source={founder} style={styles.photo} />
      <Image source={founderSignature} resizeMode="contain" style={styles.signature} />
    </View>
  </View>
);

/**
 * The photo's radius is half its side, 44 of 88, which makes it a circle; change them together.
 * The bullet's text takes the remaining width, so long ones wrap beside the mark.
 */
const styles = StyleSheet.create({
  message: {
    paddingVertical: spacing['2xl'],
    gap: spacing.sm,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.uiColor5,
  },
  bullet: { flexDirection: 'row', gap: spacing['2xs'] },
  // Raised from the baseline to the middle of the line.
  mark: { fontSize: 20, lineHeight: 20, marginTop: -6 },
  bulletText: { flex: 1 },
  signed: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  photo: { width: 88, height: 88, borderRadius: 44 },
  signature: { width: 150, height: 64 },
});
