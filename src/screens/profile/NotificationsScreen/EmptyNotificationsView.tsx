/*
 * Draws a bell, a short explanation and one button, which records the tap and takes the customer
 * back to where she came from.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { CircleView } from '@/components/CircleView';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { goBack } from '@/navigation/go';
import { strings } from '@/text/strings';

const texts = strings.NOTIFICATIONS;

export function EmptyNotificationsView() {
  const navigation = useNavigation();
  const { trackEvent } = useAnalytics();

  function explore() {
    // A second tap can arrive while the screen is already on its way out. Without this check it
    // would be recorded again and could go back one screen too far.
    if (!navigation.isFocused()) return;
    trackEvent({ eventName: 'NOTIFICATION_EMPTY_SCREEN_BUTTON_PRESSED' });
    goBack();
  }

  // The bell is hidden from screen readers, as it only decorates what the heading and text say.
  return (
    <View style={styles.empty}>
      <CircleView radius={32} color={Colors.uiColor5}>
        <Image aria-hidden isLocalSvg source={svgIcons.NOTIFICATION_FILL} style={styles.bell} />
      </CircleView>
      <View style={styles.words}>
        <Text type="H3_KAPRA" role="heading" textAlign="center">
          {texts.emptyTitle}
        </Text>
        <Text textAlign="center">{texts.notifyLabel}</Text>
      </View>
      <Button large title={texts.btn} onPress={explore} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { ...containerStyles.loaderContainer, gap: spacing['2xl'], padding: spacing['2xl'] },
  bell: { width: 28, height: 28, tintColor: Colors.uiColor9 },
  words: { gap: spacing.sm },
});
