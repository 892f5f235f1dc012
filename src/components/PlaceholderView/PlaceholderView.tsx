import type { ColorValue } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

interface PlaceholderViewProps {
  image?: ImageSource;
  text?: string;
  isLoading?: boolean;
  backgroundColor?: ColorValue;
  /** Without it there is no button. */
  onRetryTap?: () => void;
  retryBtnText?: string;
}

/** In place of data that failed to load, or of which there is none. */
export function PlaceholderView({
  image = images.ERROR_ICON,
  text = strings.COMMON.error,
  isLoading,
  backgroundColor = Colors.uiColor11,
  onRetryTap,
  retryBtnText = strings.FULL_SCREEN_PLACEHOLDER.retryBtn,
}: PlaceholderViewProps) {
  return (
    <View style={[styles.container, { backgroundColor }]}>
      <Image source={image} style={styles.image} />
      <Text textAlign="center">{text}</Text>
      {onRetryTap && (
        <Button large title={retryBtnText} loading={isLoading} style={styles.button} onPress={onRetryTap} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { ...containerStyles.centerContainer, flexGrow: 1, width: '100%', padding: spacing.lg },
  image: { width: 86, height: 86, marginBottom: spacing['5xl'] },
  button: { marginTop: spacing['3xl'] },
});
