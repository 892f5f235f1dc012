/*
 * Gives the shared button its secondary look with underlined text. Props are spread last, so a
 * caller's own accessibilityLabel or textStyle replaces the one set here.
 */
import { StyleSheet } from 'react-native';

import type { ButtonProps } from '@/components/Button';
import { Button } from '@/components/Button';
import { Colors } from '@/components/tokens';

/** For what must be there but invites nobody. */
export const QuietButton = (props: ButtonProps) => (
  <Button secondary accessibilityLabel={props.title} textStyle={styles.text} {...props} />
);

const styles = StyleSheet.create({ text: { color: Colors.textColor4, textDecorationLine: 'underline' } });
