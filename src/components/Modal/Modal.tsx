import type { PropsWithChildren } from 'react';
import { useRef } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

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
  touchableContainer = true,
  allowBackButtonPress = true,
  testID,
  children,
}: ModalProps) {
  const window = useRef<Window & View>(null);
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
        <Entrance fromY={SCREEN_HEIGHT} duration={SLIDE_MS} style={[styles.panel, containerStyle]}>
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
