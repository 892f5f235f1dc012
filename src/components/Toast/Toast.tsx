/*
 * Draws a notice across the top of the screen, with an icon, a close button and optionally an
 * action and a longer body. It doesn't remove itself: the timer, the screen's blur and the close
 * button all call onHide, and whoever renders it has to take it away. Its top follows from the
 * safe area and from how far the headers of the screen in front reach.
 */
import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AlertIcon, CheckCircle } from '@/assets/icons';
import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { AppColors, Colors, HEADER_HEIGHT, spacing } from '@/components/tokens';
import { IS_ANDROID, toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import type { ToastBodyContent } from './ToastBody';
import { ToastBody } from './ToastBody';
import { useHeadersBottom } from './headers';

export interface ToastOptions {
  message: string;
  /**
   * A key of toastTypes, though callers pass its values and the drawing compares with one, so key
   * and value have to be the same text.
   */
  type?: keyof typeof toastTypes;
  /** The screen that shows the toast: when it loses the focus, the toast goes. */
  navigation?: { addListener: (event: 'blur', onBlur: () => void) => () => void };
  /** Milliseconds on screen. */
  delay?: number;
  /** Stays until somebody hides it. */
  fixed?: boolean;
  /**
   * Without it the inset at the top of the screen isn't added.
   */
  respectSafeArea?: boolean;
  /** Covers the headers instead of starting below them. */
  overlayHeaderArea?: boolean;
  /** On Android, starts a little lower. */
  hasExtraTop?: boolean;
  /**
   * Drawn only when there is an action as well.
   */
  actionLabel?: string;
  /**
   * Pressing it leaves the toast on screen.
   */
  action?: () => void;
  /**
   * Runs for the close button alone, not when the timer or a blur hides the toast.
   */
  closeAction?: () => void;
  body?: ToastBodyContent | null;
}

const BACKGROUNDS = {
  SUCCESS: Colors.feedbackColor3,
  WARNING: AppColors.paleBlue,
  ERROR: Colors.feedbackColor2,
};

export function Toast({
  message,
  type = 'SUCCESS',
  navigation,
  delay = 4000,
  fixed = false,
  respectSafeArea = true,
  overlayHeaderArea = false,
  hasExtraTop = false,
  actionLabel,
  action,
  closeAction,
  body,
  onHide,
  onLayout,
}: ToastOptions & Pick<ViewProps, 'onLayout'> & { onHide: () => void }) {
  const insets = useSafeAreaInsets();
  const headersBottom = useHeadersBottom();
  // The extra distance needs both the option and Android.
  const start = (respectSafeArea ? insets.top : 0) + (hasExtraTop && IS_ANDROID ? spacing.sm : 0);
  // The lower of two edges wins: a standard header's, or the one the screen reported. If the first
  // is 100 and the screen reports 160, the toast starts at 160; if it reports 60, at 100.
  const top = overlayHeaderArea ? start : Math.max(start + HEADER_HEIGHT, headersBottom);

  // The cleanup stops the timer when the toast goes or an input changes. onHide has to stay the
  // same function between renders, as a new one would start the delay again.
  useEffect(() => {
    if (fixed) return;
    const timer = setTimeout(onHide, delay);
    return () => clearTimeout(timer);
  }, [fixed, delay, onHide]);
  // addListener returns its own unsubscribe function, which serves as the effect's cleanup.
  // Without navigation there is nothing to listen to.
  useEffect(() => navigation?.addListener('blur', onHide), [navigation, onHide]);

  return (
    <View style={[styles.toast, { top, backgroundColor: BACKGROUNDS[type] }]} onLayout={onLayout}>
      <View role={type === toastTypes.SUCCESS ? 'status' : 'alert'} testID={testIds.TOAST} style={styles.row}>
        <Image
          isLocalSvg
          source={type === toastTypes.SUCCESS ? CheckCircle : AlertIcon}
          style={styles.icon}
        />
        <Text testID={testIds.TOAST_MESSAGE} style={styles.message}>
          {message}
        </Text>
        <TouchableOpacity
          role="button"
          aria-label={strings.CLOSE}
          hitSlop={spacing.sm}
          onPress={() => {
            // A standing toast's onHide does nothing, so there closeAction is the owner's chance
            // to take the notice away.
            closeAction?.();
            onHide();
          }}
        >
          <Image isLocalSvg source={svgIcons.CLOSE} style={styles.close} />
        </TouchableOpacity>
      </View>
      {action && (
        <TouchableOpacity role="button" hitSlop={10} onPress={action} style={styles.action}>
          <Text type="P1_B" testID={testIds.TOAST_ACTION_LABEL}>
            {actionLabel}
          </Text>
        </TouchableOpacity>
      )}
      {body && <ToastBody {...body} />}
    </View>
  );
}

/**
 * Positioned absolutely, the toast lies over the screen and doesn't push its content down.
 */
const styles = StyleSheet.create({
  toast: { position: 'absolute', left: 0, right: 0, zIndex: 999, padding: spacing.lg, gap: spacing['2xs'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  icon: { width: 24, height: 24, tintColor: Colors.textColor1 },
  message: { flex: 1 },
  close: { width: 20, height: 20, tintColor: Colors.textColor1 },
  // In line with the message, past the icon.
  action: { marginLeft: 24 + spacing.sm },
});
