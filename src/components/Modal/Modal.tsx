import type { PropsWithChildren } from 'react';
import { useRef } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Backdrop } from '@/components/Backdrop';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { WindowToast } from '@/components/Toast';
import { ColorAlpha, Colors, SCREEN_HEIGHT } from '@/components/tokens';
import { focusOn } from '@/platform/focusOn';
import { Entrance } from '@/platform/motion';
import { Window } from '@/platform/window';

const SLIDE_MS = 300;

type ModalProps = PropsWithChildren<{
  /** Read out when it opens. */
  label: string;
  modalVisible: boolean;
  onCloseModal?: () => void;
  /** Place, size and look of the panel that holds the children. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The panel floats above the lower edge, in place of standing on it. */
  isCard?: boolean;
  /** Whether a tap beside the panel closes. */
  touchableContainer?: boolean;
  /** Whether the phone's back button, or Escape, closes. */
  allowBackButtonPress?: boolean;
  testID?: string;
}>;

/** A panel that slides up over a darkened app. */
export function Modal({
  label,
  modalVisible,
  onCloseModal,
  containerStyle,
  isCard = false,
  touchableContainer = true,
  allowBackButtonPress = true,
  testID,
  children,
}: ModalProps) {
  const window = useRef<Window & View>(null);
  const { bottom } = useSafeAreaInsets();
  const { padding = 0, paddingBottom = padding } = StyleSheet.flatten(containerStyle) ?? {};
  // The system's own controls lie over the lower edge.
  const clearOfEdge = !isCard && { paddingBottom: Number(paddingBottom) + bottom };
  return (
    <Window
      ref={window}
      aria-label={label}
      transparent
      hardwareAccelerated
      animationType="fade"
      visible={modalVisible}
      // Else its first control would get it, with a ring around it where the page opens with the modal.
      onShow={() => focusOn(window.current)}
      onRequestClose={allowBackButtonPress ? onCloseModal : undefined}
    >
      <KeyboardAvoidingView behavior="padding" testID={testID} style={styles.backdrop}>
        <Backdrop onPress={touchableContainer ? onCloseModal : undefined} />
        <Entrance
          fromY={SCREEN_HEIGHT}
          duration={SLIDE_MS}
          style={[styles.panel, containerStyle, clearOfEdge]}
        >
          <ErrorBoundary>{children}</ErrorBoundary>
        </Entrance>
        {modalVisible && <WindowToast />}
      </KeyboardAvoidingView>
    </Window>
  );
}

const styles = StyleSheet.create({
  panel: { maxHeight: '100%' },
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    backgroundColor: `${Colors.textColor1}${ColorAlpha[50]}`,
  },
});
