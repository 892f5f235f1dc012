/*
 * Provides the common frame for the payment sheets: a title with a way to close, a scrolling
 * middle and an optional footer that stays put. One shared value, fed by the scroll position,
 * drives the whole header effect: the body slides up and a line fades in under the title.
 * Reanimated applies this without rendering the component again. All ways to close run through one
 * function, which does nothing while the sheet is busy.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { CloseButton, HeaderButton } from '@/components/Header';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

/** How far the title gives way to content that is scrolled. */
const COLLAPSE = 20;

/**
 * The parent controls the life of the sheet: it draws it to open it and must stop drawing it to
 * close it.
 */
type PaymentSheetProps = PropsWithChildren<{
  title: string;
  /**
   * Also given to the scroll view as its accessibility label and hint.
   */
  testID?: string;
  /** Buttons that stay in sight. */
  footer?: ReactNode;
  /** Closing loses what was entered: only a button that says so does it. */
  isForm?: boolean;
  /** It stays until the answer has come. */
  isBusy: boolean;
  /**
   * Not called while isBusy is set. It only reports the wish to close; the sheet doesn't hide
   * itself.
   */
  onClose: () => void;
}>;

/** The frame of all sheets about payment methods. Open for as long as it is drawn, so each opening starts anew. */
export function PaymentSheet({
  title,
  testID,
  footer,
  isForm,
  isBusy,
  onClose,
  children,
}: PaymentSheetProps) {
  // How far the body is raised, from 0 to COLLAPSE.
  const shift = useSharedValue(0);
  // Clamped at both ends: a bounce to -15 gives 0, an offset of 12 gives 12 and one of 300 gives
  // 20. Pulling down therefore never pushes the title lower, and long content never lifts it out
  // of sight.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) =>
    shift.set(Math.min(Math.max(contentOffset.y, 0), COLLAPSE)),
  );
  const raised = useAnimatedStyle(() => ({ transform: [{ translateY: -shift.get() }] }));
  // Grows in step with the rise: at 12 of 20 the line has an opacity of 0.6, and at rest it can't
  // be seen.
  const fadedIn = useAnimatedStyle(() => ({ opacity: shift.get() / COLLAPSE }));
  // Used on both sides of the title, though only one of them holds a button, since equal widths
  // keep the title in the middle. A form needs more room because its button is a word.
  const side = [styles.side, isForm && styles.wordWide];
  // The cross button isn't disabled while busy and the modal calls this too, so the check has to
  // be here.
  const close = () => !isBusy && onClose();

  return (
    <Modal
      label={title}
      modalVisible
      touchableContainer={false}
      allowBackButtonPress={!isForm}
      containerStyle={styles.panel}
      onCloseModal={close}
    >
      <Animated.View style={[styles.body, raised]}>
        <View style={styles.header}>
          <View style={side}>
            {isForm && <HeaderButton title={strings.CLOSE} disabled={isBusy} onPress={close} />}
          </View>
          <Text type="H2" role="heading" textAlign="center" style={styles.title}>
            {title}
          </Text>
          <View style={[side, styles.right]}>{!isForm && <CloseButton onPress={close} />}</View>
        </View>
        <Animated.View style={[styles.separator, fadedIn]} />
        <Animated.ScrollView
          testID={testID}
          accessibilityLabel={testID}
          accessibilityHint={testID}
          onScrollBeginDrag={Keyboard.dismiss}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          contentContainerStyle={styles.content}
          onScroll={onScroll}
        >
          {children}
        </Animated.ScrollView>
      </Animated.View>
      {footer && <View style={styles.footer}>{footer}</View>}
    </Modal>
  );
}

/**
 * Several values depend on each other. The body reaches 20 below its place, so that no gap opens
 * when it rises by 20, and the content has 20 more padding at its end to make up for the hidden
 * strip. The footer is drawn after the body and needs its own background to cover that strip. The
 * panel clips what rises past its top.
 */
const styles = StyleSheet.create({
  panel: {
    maxHeight: '90%',
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.uiColor1,
  },
  /** Reaches below its place by as much as it can rise. */
  body: { flexShrink: 1, marginBottom: -COLLAPSE },
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 23, paddingBottom: spacing.sm },
  side: { width: 50, minHeight: 30, justifyContent: 'center', alignItems: 'center' },
  wordWide: { width: 72 },
  right: { alignItems: 'flex-end' },
  title: { flex: 1 },
  separator: { height: 1, backgroundColor: Colors.uiColor5 },
  content: {
    paddingHorizontal: spacing.lg,
    paddingTop: spacing['2xs'],
    paddingBottom: COLLAPSE + spacing.lg,
  },
  footer: {
    gap: spacing['2xs'],
    padding: spacing.lg,
    paddingTop: spacing['2xs'],
    backgroundColor: Colors.uiColor1,
  },
});
