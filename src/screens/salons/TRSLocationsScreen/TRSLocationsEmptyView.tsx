/*
 * Takes the place of the cards when no salon was found for a zip code. It shows a message and two
 * ways on, to the customer's own position or back to the zip field, and leaves both to its parent
 * through callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { CARD_HEIGHT } from './TRSLocationCard';

interface TRSLocationsEmptyViewProps {
  onGoToMyLocationTap: () => void;
  onSearchByZipcodeTap: () => void;
}

const texts = strings.TRS_EMPTY_LIST_VIEW;

export const TRSLocationsEmptyView = ({
  onGoToMyLocationTap,
  onSearchByZipcodeTap,
}: TRSLocationsEmptyViewProps) => (
  <Card style={styles.card}>
    <View style={styles.message}>
      <Image isLocalSvg source={svgIcons.TRS_LOCATION} style={styles.icon} />
      <Text type="H2" role="heading" textAlign="center">
        {texts.title}
      </Text>
      <Text type="P2" textAlign="center">
        {texts.subtitle}
      </Text>
    </View>
    <View style={styles.buttons}>
      <Button large title={texts.ctaBtn} onPress={onGoToMyLocationTap} />
      <Button large secondary title={texts.secondaryBtn} onPress={onSearchByZipcodeTap} />
    </View>
  </Card>
);

/**
 * The height equals that of a salon card, so the map's padding suits both views. The width is 326
 * until 94% of the parent is less, which happens below about 347: a parent of 320 gives about 301.
 */
const styles = StyleSheet.create({
  card: { width: 326, maxWidth: '94%', height: CARD_HEIGHT, justifyContent: 'space-between' },
  message: { alignItems: 'center', gap: spacing['2xs'] },
  icon: { width: 50, height: 50, tintColor: Colors.textColor1 },
  buttons: { gap: spacing['2xs'] },
});
