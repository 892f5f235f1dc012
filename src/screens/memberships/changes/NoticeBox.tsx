/*
 * Draws a coloured box with a heading, a message and one button, for a membership change that can
 * still be undone. It keeps no state: the parent supplies finished texts and decides what a press
 * does. Without a title the icon is dropped too.
 */
import { StyleSheet, View } from 'react-native';

import { BoxView } from '@/components/BoxView';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';

/**
 * `disabled` and `onPress` reach the `Button` through the rest spread. A prop added here but not
 * destructured below would land there as well, and would win over those set before the spread.
 */
interface NoticeBoxProps {
  icon: string;
  title: string;
  message: string;
  buttonTitle: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Tells of a change that is on its way, and offers to take it back. */
export const NoticeBox = ({ icon, title, message, buttonTitle, ...button }: NoticeBoxProps) => (
  <BoxView backgroundColor={Colors.uiColor1}>
    <View style={styles.texts}>
      {title !== '' && (
        <View style={styles.row}>
          <Image isLocalSvg source={icon} style={styles.icon} />
          <Text type="P3_B_SLH" role="heading" style={styles.title}>
            {title}
          </Text>
        </View>
      )}
      {message !== '' && (
        <Text type="P3_SLH" color={Colors.textColor2}>
          {message}
        </Text>
      )}
    </View>
    <Button
      large
      inverseStyle
      title={buttonTitle}
      accessibilityLabel={buttonTitle}
      accessibilityHint={buttonTitle}
      {...button}
    />
  </BoxView>
);

/**
 * The title's `flex: 1` lets a long one wrap beside the icon instead of running past the row's
 * edge.
 */
const styles = StyleSheet.create({
  texts: { gap: spacing['2xs'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  icon: { width: 16, height: 16, tintColor: Colors.ctaColor1 },
  title: { flex: 1, textTransform: 'uppercase' },
});
