import { StyleSheet, View } from 'react-native';

import type { ImageProps, ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';

interface InfoContentProps {
  iconSource: ImageSource;
  iconStyle?: ImageProps['style'];
  isLocalSvg?: boolean;
  title: string;
  subtitle: string;
}

export function SelfCheckInModalInfoContent({
  iconSource,
  iconStyle,
  isLocalSvg = true,
  title,
  subtitle,
}: InfoContentProps) {
  return (
    <View style={styles.column}>
      <Image source={iconSource} isLocalSvg={isLocalSvg} style={[styles.icon, iconStyle]} />
      <Text type="H2_KAPRA" role="heading" color={Colors.brandColor1} textAlign="center">
        {title}
      </Text>
      <Text color={Colors.textColor2} textAlign="center">
        {subtitle}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.sm },
  icon: { width: 80, height: 66, color: Colors.brandColor1 },
});
