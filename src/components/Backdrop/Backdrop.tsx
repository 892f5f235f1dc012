import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP_MS = 400;

/**
 * What lies beside an overlay. It takes taps but, unlike a pressable, never the keyboard's focus. The second tap of a
 * double one on what opened the overlay lands here, and mustn't close it.
 */
export function Backdrop({ onPress }: { onPress?: () => void }) {
  const drawnAt = useRef(0);
  useEffect(() => {
    drawnAt.current = Date.now();
  }, []);
  return (
    <View
      aria-hidden
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderRelease={(event) => {
        if (!onPress || Date.now() - drawnAt.current <= DOUBLE_TAP_MS) return;
        // Else a browser's click follows, on what has come to light under the finger.
        event.preventDefault();
        onPress();
      }}
    />
  );
}
