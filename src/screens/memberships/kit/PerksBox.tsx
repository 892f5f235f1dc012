/*
 * Draws a box with a tier's name in the title and a centred column of perks, each behind a check
 * mark. Both props can be left out, and each has its own fallback from the texts.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.PERKS_BOX;

interface PerksBoxProps {
  /**
   * An empty name falls back just as a missing one does. The name is put in capitals before it
   * goes into the title.
   */
  subName?: string;
  /**
   * Null or undefined brings the built-in perks, but an empty array counts as given and leaves the
   * title alone in the box. Each string is its own React key, so none may repeat.
   */
  perks?: readonly string[] | null;
}

/** What a lower tier has to offer; without anything said, that is Pro. */
export const PerksBox = ({ subName, perks }: PerksBoxProps) => (
  <View style={styles.box}>
    <Text type="P2_B" textAlign="center" style={styles.title}>
      {strings.formatString(texts.title, (subName || strings.UPGRADE_CARD.pro).toUpperCase())}
    </Text>
    <View style={styles.perks}>
      {(perks ?? Object.values(texts.perks)).map((perk) => (
        <View key={perk} style={styles.perk}>
          <Image isLocalSvg source={svgIcons.CHECK} style={styles.check} />
          <Text type="P2" style={styles.text}>
            {perk}
          </Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * The perks' maximum width and the text's flexShrink make a long perk wrap inside the box, while
 * the check mark keeps its 14 by 14.
 */
const styles = StyleSheet.create({
  box: { padding: spacing.sm, gap: spacing['2xs'], borderRadius: 8, backgroundColor: Colors.uiColor3 },
  title: { paddingBottom: spacing['2xs'], borderBottomWidth: 1, borderColor: Colors.uiColor5 },
  perks: { alignSelf: 'center', maxWidth: '100%', gap: spacing['3xs'] },
  perk: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  check: { width: 14, height: 14, flexShrink: 0, tintColor: Colors.ctaColor1 },
  text: { flexShrink: 1 },
});
