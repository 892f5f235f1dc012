/*
 * Puts a question about moving subscriptions into a PaymentSheet, with the choices as children and
 * one or two buttons in the footer. It keeps no state; the caller runs the move and reports it
 * through isMoving.
 */
import type { PropsWithChildren } from 'react';

import type { ButtonProps } from '@/components/Button';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { strings } from '@/text/strings';

import { PaymentSheet } from './PaymentSheet';

type MoveSubscriptionsSheetProps = PropsWithChildren<{
  texts: { title: string; description: string; modalId?: string };
  /**
   * Whether it is disabled is up to the caller, also during a move.
   */
  mainButton: Pick<ButtonProps, 'title' | 'secondary' | 'disabled' | 'onPress'>;
  /** Of a second button, which closes the sheet. */
  closeTitle?: string;
  isMoving: boolean;
  onClose: () => void;
}>;

/** Asks which method is to pay which subscriptions. */
export function MoveSubscriptionsSheet({
  texts,
  mainButton,
  closeTitle,
  isMoving,
  onClose,
  children,
}: MoveSubscriptionsSheetProps) {
  // The title stands after the spread so that the loading text can replace the caller's. During a
  // move the second button is locked, and an empty closeTitle leaves it out.
  return (
    <PaymentSheet
      title={texts.title}
      testID={texts.modalId}
      isBusy={isMoving}
      onClose={onClose}
      footer={
        <>
          <Button large {...mainButton} title={isMoving ? strings.COMMON.loading : mainButton.title} />
          {!!closeTitle && (
            <Button large secondary title={closeTitle} disabled={isMoving} onPress={onClose} />
          )}
        </>
      }
    >
      <Text>{texts.description}</Text>
      {children}
    </PaymentSheet>
  );
}
