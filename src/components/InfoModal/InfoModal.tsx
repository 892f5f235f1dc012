/*
 * Lays a title, the caller's content and a close button on a modal card. The card and the button
 * receive the same onClose, so both ways out run one handler. No open flag is kept here: the
 * parent has to stop rendering the modal in that handler.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ButtonProps } from '@/components/Button';
import { Button } from '@/components/Button';
import { ModalCard } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

type InfoModalProps = PropsWithChildren<{
  title: string;
  onClose: () => void;
  testID?: string;
  /**
   * Spread onto the button before onPress, so these props can't replace the closing action.
   */
  closeButtonProps?: Pick<ButtonProps, 'noBorders' | 'testID'>;
}>;

/** An explanation on a card, shown while it is mounted. Only its cross and its button close it. */
export function InfoModal({ title, onClose, testID, closeButtonProps, children }: InfoModalProps) {
  return (
    <ModalCard label={title} testID={testID} onClose={onClose}>
      <Text type="H2" role="heading" textAlign="center" style={styles.title}>
        {title}
      </Text>
      <View style={styles.content}>{children}</View>
      <Button large secondary title={strings.CLOSE} {...closeButtonProps} onPress={onClose} />
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: spacing.xl, textTransform: 'uppercase' },
  content: { gap: spacing.sm, paddingVertical: spacing['4xs'] },
});
