import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

type InfoModalProps = PropsWithChildren<{ title: string; onClose: () => void; style?: StyleProp<ViewStyle> }>;

/** An explanation on a card, shown while it is mounted. Only its cross and its button close it. */
export function InfoModal({ title, onClose, style, children }: InfoModalProps) {
  return (
    <Modal modalVisible containerStyle={[styles.card, style]}>
      <View style={styles.header}>
        <Text type="H2" role="heading" textAlign="center" style={styles.title}>
          {title}
        </Text>
        <TouchableOpacity
          role="button"
          accessibilityLabel={strings.COMMON.closeModal}
          hitSlop={spacing.lg}
          onPress={onClose}
        >
          <Image isLocalSvg source={svgIcons.CANCEL} style={styles.cross} />
        </TouchableOpacity>
      </View>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <Button large secondary title={strings.CLOSE} onPress={onClose} />
    </Modal>
  );
}

const CROSS = 14;

const styles = StyleSheet.create({
  card: {
    maxHeight: '90%',
    marginVertical: 'auto',
    marginHorizontal: spacing.lg,
    padding: spacing['2xl'],
    gap: spacing.xl,
    borderRadius: 8,
    backgroundColor: Colors.uiColor1,
  },
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginLeft: CROSS, textTransform: 'uppercase' },
  cross: { width: CROSS, height: CROSS, tintColor: Colors.textColor1 },
  content: { gap: spacing.sm },
});
