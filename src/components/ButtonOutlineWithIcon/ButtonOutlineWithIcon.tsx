/*
 * Presets Button as a wide, outlined one with an icon at its left edge. The caller's style and
 * imageStyle are added to the preset ones, whereas props in rest replace them.
 */
import { StyleSheet } from 'react-native';

import type { ButtonProps } from '@/components/Button';
import { Button } from '@/components/Button';
import type { ImageSource } from '@/components/Image';
import { Colors } from '@/components/tokens';

/**
 * The icon goes to Button as its image, but an image passed as well would win, being spread later.
 */
export type ButtonOutlineWithIconProps = ButtonProps & { icon: ImageSource };

export const ButtonOutlineWithIcon = ({
  icon,
  title = '',
  style,
  imageStyle,
  ...rest
}: ButtonOutlineWithIconProps) => (
  <Button
    style={[styles.container, style]}
    textStyle={styles.text}
    imageStyle={[styles.icon, imageStyle]}
    title={title}
    image={icon}
    large
    {...rest}
  />
);

/**
 * The icon is out of the layout's flow, so the title stays centered on the whole button.
 */
const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    flexDirection: 'row',
    backgroundColor: Colors.uiColor11,
    borderWidth: 1,
    borderColor: Colors.uiColor6,
    paddingHorizontal: 40,
  },
  text: { color: Colors.textColor1, textTransform: 'uppercase' },
  icon: { position: 'absolute', left: 20 },
});
