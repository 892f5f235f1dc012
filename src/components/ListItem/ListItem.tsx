/*
 * Draws a menu row with a title, an optional badge and an optional arrow. The presence of onPress
 * decides what the row is: a touchable announced as a button, or a plain view announced as text.
 */
import type { TouchableOpacityProps } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { ArrowIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import type { TextVariant } from '@/components/tokens';
import { Colors, containerStyles, DEFAULT_HORIZONTAL_SEPARATION } from '@/components/tokens';

/**
 * The test id and accessibility label default to the title. They reach the container in the final
 * spread, so a caller's value wins, and an explicit undefined clears the default.
 */
type ListItemProps = Pick<TouchableOpacityProps, 'style' | 'testID' | 'accessibilityLabel'> & {
  title: string;
  accessibilityHint: string;
  textType?: TextVariant;
  onPress?: () => void;
  /** Shows an arrow: the row leads to another screen. */
  navigates?: boolean;
  /**
   * Every row draws its bottom border; the first adds a top one, so neighbours don't double their
   * lines.
   */
  isFirst?: boolean;
  hasNotifications?: boolean;
};

/** A row of a menu. */
export function ListItem({
  title,
  textType = 'H2',
  onPress,
  style,
  navigates = false,
  isFirst = false,
  hasNotifications = false,
  ...rest
}: ListItemProps) {
  // Adding or dropping onPress between renders changes the component type, which makes React
  // remount the row.
  const Container = onPress ? TouchableOpacity : View;
  return (
    <Container
      style={[containerStyles.rowWithSpaceBetween, styles.container, isFirst && styles.isFirst, style]}
      onPress={onPress}
      accessibilityRole={onPress ? 'button' : 'text'}
      accessibilityLabel={title}
      testID={title}
      {...rest}
    >
      <View style={styles.listItem}>
        <Text type={textType} accessible={false}>
          {title}
        </Text>
        {hasNotifications && <View style={styles.badge} />}
      </View>
      {navigates && <Image isLocalSvg source={ArrowIcon} style={styles.arrow} aria-hidden />}
    </Container>
  );
}

/**
 * listItem may shrink, so a long title wraps before it pushes the arrow out. The badge's radius
 * exceeds half its width, which makes it a circle.
 */
const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: Colors.uiColor5,
    paddingVertical: 27,
    paddingLeft: DEFAULT_HORIZONTAL_SEPARATION,
    paddingRight: 19,
  },
  isFirst: { borderTopWidth: 1 },
  listItem: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  badge: { width: 10, height: 10, borderRadius: 10, backgroundColor: Colors.ctaColor2, marginLeft: 8 },
  arrow: { width: 20, height: 20, tintColor: Colors.textColor1 },
});
