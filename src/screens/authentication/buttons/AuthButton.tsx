/*
 * Wraps the shared Button in one fixed look, so that a caller chooses only the title, icon,
 * handler, loading state and test id. An icon given as a string is passed on as a local SVG; one
 * of another kind, or none, leaves that flag off.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import type { ImageSource } from '@/components/Image';
import { Colors, spacing } from '@/components/tokens';

interface AuthButtonProps {
  title: string;
  onPress: () => void;
  icon?: ImageSource;
  loading?: boolean;
  testID?: string;
}

/** Every way in but the form's own button. */
export const AuthButton = ({ title, onPress, icon, loading, testID = 'auth-button' }: AuthButtonProps) => (
  <Button
    large
    secondary
    title={title}
    onPress={onPress}
    loading={loading}
    testID={testID}
    image={icon}
    isLocalSvg={typeof icon === 'string'}
    imageStyle={styles.icon}
    style={styles.button}
    textStyle={styles.title}
  />
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    borderWidth: 0,
    backgroundColor: Colors.uiColor11,
    paddingHorizontal: spacing['6xl'],
  },
  icon: { width: 16, height: 16, marginRight: spacing.sm },
  title: { color: Colors.brandColor1 },
});
