import { StyleSheet, View } from 'react-native';

/** What lies beside an overlay. It takes taps but, unlike a pressable, never the keyboard's focus. */
export const Backdrop = ({ onPress }: { onPress?: () => void }) => (
  <View
    aria-hidden
    style={StyleSheet.absoluteFill}
    onStartShouldSetResponder={() => true}
    onResponderRelease={onPress}
  />
);
