import { StyleSheet, View } from 'react-native';

import { BoxView } from '@/components/BoxView';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { Thumbnail } from '../Thumbnail';

interface TRSSelectCardProps {
  name: string;
  address: string;
  imageUrl: string;
  onSelect: () => void;
}

export const TRSSelectCard = ({ name, address, imageUrl, onSelect }: TRSSelectCardProps) => (
  <BoxView noPadding backgroundColor={Colors.uiColor1} borderColor={Colors.uiColor5}>
    <View role="group" aria-label={name} style={styles.card}>
      <View style={styles.salon}>
        <View style={styles.texts}>
          <Text type="P1_B">{name}</Text>
          <Text type="P2">{address}</Text>
        </View>
        <Thumbnail uri={imageUrl} size={64} />
      </View>
      <Button large title={strings.COMMON.select} onPress={onSelect} />
    </View>
  </BoxView>
);

const styles = StyleSheet.create({
  card: { padding: spacing.lg, gap: spacing.lg },
  salon: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  texts: { flex: 1, gap: spacing['4xs'] },
});
