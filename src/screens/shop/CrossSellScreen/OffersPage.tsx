/*
 * Frames one page of offers: the children fill the space above a footer with an optional add
 * button and a button for moving on. The page keeps no state of its own; the caller passes in what
 * is added, running or over, and gets presses back through callbacks. While isAdding is true both
 * buttons are disabled, so neither can start something else in the middle of an add.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckIcon } from '@/assets/icons';
import { Button } from '@/components/Button';
import { Footer } from '@/components/Footer';
import { Colors, spacing } from '@/components/tokens';
import { CROSS_SELL_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { useLeaveWhen } from './useLeaveWhen';

const texts = strings.RECOMMENDED;
/**
 * Used as the top padding of the page, so that its content starts 48 below the upper edge.
 */
const TAB_BAR_HEIGHT = 48;

type OffersPageProps = PropsWithChildren<{
  name: string;
  /** The main button, where the page is about one product. */
  addition?: { isAdded: boolean; onPress: () => void };
  /** The customer took something, so that moving on is no refusal. */
  isDone: boolean;
  isAdding: boolean;
  onContinue: () => void;
  /** The customer is here, but there is nothing left to offer. */
  isOver: boolean;
  onOver: () => void;
}>;

export function OffersPage({
  name,
  addition,
  isDone,
  isAdding,
  onContinue,
  isOver,
  onOver,
  children,
}: OffersPageProps) {
  // Calls onOver from an effect, without a press. If isOver turns true while another screen has
  // the focus, the call waits until this one is focused again.
  useLeaveWhen(isOver, onOver);
  return (
    <View
      testID={name}
      accessibilityLabel={CROSS_SELL_SCREEN}
      accessibilityHint={CROSS_SELL_SCREEN}
      style={styles.page}
    >
      <View style={styles.content}>{children}</View>
      <Footer style={styles.footer}>
        {addition && (
          <Button
            large
            title={addition.isAdded ? texts.added : texts.addToBag}
            image={addition.isAdded ? CheckIcon : undefined}
            isLocalSvg
            imageStyle={styles.check}
            disabled={addition.isAdded || isAdding}
            style={styles.button}
            onPress={addition.onPress}
          />
        )}
        <Button
          large
          secondary
          title={isDone ? texts.continue : texts.noThanks}
          accessibilityLabel={isDone ? texts.continue : texts.noThanksAccessibilityLabel}
          accessibilityHint={texts.noThanksAccessibilityHint}
          disabled={isAdding}
          onPress={onContinue}
        />
      </Footer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: TAB_BAR_HEIGHT, backgroundColor: Colors.uiColor11 },
  content: { flex: 1 },
  footer: { paddingBottom: 29, gap: spacing['2xs'] },
  button: { flexDirection: 'row', gap: spacing['2xs'] },
  check: { width: 14, height: 14, tintColor: Colors.uiColor1 },
});
