/*
 * Wraps the shared button to pin it over the right end of its parent; the caller's style comes
 * last and can move it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';

export interface ActionProps {
  text: string;
  onPress: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** A button inside the right end of an input. */
export const Action = ({ text, onPress, testID = 'action-button', style }: ActionProps) => (
  <Button
    secondary
    title={text}
    onPress={onPress}
    testID={testID}
    style={[styles.container, style]}
    textStyle={styles.text}
  />
);

/**
 * Being absolute, the button takes no width from the field, whose right padding must keep typed
 * text clear.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', right: 24, top: 2, paddingHorizontal: 4 },
  text: { lineHeight: 22 },
});
