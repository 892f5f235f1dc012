import { StyleSheet, View } from 'react-native';

import type { ButtonProps } from '@/components/Button';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, responsiveValue, spacing } from '@/components/tokens';

/** Half a row wide, with an icon before its title. */
export function ActionButton({ icon, title, ...button }: ButtonProps & { icon: string }) {
  return (
    <Button
      {...button}
      secondary
      style={styles.button}
      customContent={
        <View style={styles.content}>
          <Image isLocalSvg source={icon} style={styles.icon} />
          <Text type="H3" color={Colors.ctaColor2} style={styles.title}>
            {title}
          </Text>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, minHeight: 48, borderWidth: 1, borderColor: Colors.ctaColor2 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['3xs'],
    paddingHorizontal: spacing['4xs'],
  },
  icon: { width: 18, height: 18, flexShrink: 0, tintColor: Colors.ctaColor2 },
  title: { flexShrink: 1, fontSize: responsiveValue({ sm: 11, md: 12, lg: 12 }) },
});
