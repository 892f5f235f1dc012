import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';

interface LocationPresenterProps {
  title?: string;
  subtitle?: string;
  tressaryImageUrl?: string;
}

/** A salon's small round picture beside its name and a second line. */
export const LocationPresenter = ({ title, subtitle, tressaryImageUrl }: LocationPresenterProps) => (
  <View style={styles.row}>
    <Image
      source={tressaryImageUrl ? { uri: tressaryImageUrl } : images.TRESSARY_ICON}
      defaultSource={images.TRESSARY_ICON}
      resizeMode="cover"
      style={styles.picture}
    />
    <View style={styles.texts}>
      <Text type="H2" style={styles.title}>
        {title}
      </Text>
      {!!subtitle && (
        <Text type="P1_SLH" color={Colors.textColor2}>
          {subtitle}
        </Text>
      )}
    </View>
  </View>
);

const PICTURE_SIZE = 48;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2 },
  texts: { flex: 1, gap: spacing['4xs'] },
  title: { textTransform: 'uppercase' },
});
