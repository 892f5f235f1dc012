/*
 * Draws one salon of the carousel: city badge, name and address at the left, picture at the right,
 * and the select button below. It holds no state; the caller passes the texts, the handler and the
 * loading flag.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, responsiveValue, spacing } from '@/components/tokens';
import type { Tressary } from '@/data/records/salon';
import { strings } from '@/text/strings';

/**
 * Also the height of the pager and of the empty view, and the base of the map's bottom padding, so
 * a change here moves all of them together.
 */
export const CARD_HEIGHT = 300;

interface TRSLocationCardProps extends Pick<Tressary, 'name' | 'address' | 'city' | 'imageUrl'> {
  /**
   * Blocks the button while a selection is being sent.
   */
  isLoading: boolean;
  onSelectTRSTap: () => void;
}

export const TRSLocationCard = ({
  name,
  address,
  city,
  imageUrl,
  isLoading,
  onSelectTRSTap,
}: TRSLocationCardProps) => (
  <View role="group" aria-label={name}>
    <Card style={styles.card}>
      <View style={styles.columns}>
        <View style={styles.texts}>
          <View style={styles.badge}>
            <Text type="P2_B" color={Colors.uiColor1} numberOfLines={1} style={styles.city}>
              {city}
            </Text>
          </View>
          <Text type="H2_B" numberOfLines={3}>
            {name}
          </Text>
          <Text numberOfLines={3}>{address}</Text>
        </View>
        <View style={styles.side}>
          <View style={styles.frame}>
            <Image source={{ uri: imageUrl }} resizeMode="cover" style={styles.picture} />
          </View>
        </View>
      </View>
      <Button
        large
        secondary
        title={strings.TRS_LOCATION_CARD.ctaBtn}
        disabled={isLoading}
        onPress={onSelectTRSTap}
      />
    </Card>
  </View>
);

/**
 * The card's height is fixed, so long texts must yield: the columns may shrink and cut off what is
 * left over, which keeps the button inside. The side column has a share of 1, so the texts get
 * four fifths of the free width at 4 and two thirds at 2. The frame's height follows from its
 * width, 90 for 120, and its background shows until the picture is there.
 */
const styles = StyleSheet.create({
  // A drag with the mouse would select the texts.
  card: { height: CARD_HEIGHT, justifyContent: 'space-between', userSelect: 'none' },
  columns: { flexDirection: 'row', flexShrink: 1, gap: spacing['2xs'], overflow: 'hidden' },
  // On a narrow phone the picture gives way, or each word of the name would take a line.
  texts: { flex: responsiveValue({ sm: 4, md: 2, lg: 2 }), gap: spacing['2xs'] },
  badge: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: spacing['2xs'],
    paddingVertical: spacing['4xs'],
    borderRadius: 4,
    backgroundColor: Colors.ctaColor1,
  },
  city: { textTransform: 'uppercase' },
  side: { flex: 1, pointerEvents: 'none' },
  frame: { aspectRatio: 4 / 3, borderRadius: 4, overflow: 'hidden', backgroundColor: Colors.uiColor4 },
  picture: { width: '100%', height: '100%' },
});
