import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { AfterpayLogo } from '@/components/AfterpayPlacement';
import { Button } from '@/components/Button';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { answerPayLaterSheet, usePayLaterSheet } from '@/platform/payLater';
import { strings } from '@/text/strings';

const texts = strings.PAY_LATER;
const cancel = () => answerPayLaterSheet(false);

/** Stands in for the vendor's checkout where that isn't linked. */
export function PayLaterSheet() {
  const isOpen = usePayLaterSheet(({ token }) => Boolean(token));
  useEffect(() => cancel, []);
  return (
    <Modal label={texts.title} modalVisible={isOpen} onCloseModal={cancel} containerStyle={styles.sheet}>
      <View style={styles.texts}>
        <AfterpayLogo scale={1.25} />
        <Text type="H2" role="heading" textAlign="center">
          {texts.title}
        </Text>
        <Text color={Colors.textColor2} textAlign="center">
          {texts.description}
        </Text>
      </View>
      <Button large title={texts.approve} onPress={() => answerPayLaterSheet(true)} />
      <Button large secondary noBorders title={strings.CANCEL} onPress={cancel} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing['2xs'],
    borderTopLeftRadius: borderRadius.md,
    borderTopRightRadius: borderRadius.md,
    backgroundColor: Colors.uiColor1,
  },
  texts: { alignItems: 'center', gap: spacing.lg, paddingVertical: spacing['4xl'] },
});
