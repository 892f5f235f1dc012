import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';

import { CheckCircle } from '@/assets/icons';
import { HeaderButton } from '@/components/Header';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { go } from '@/navigation/go';
import { CANCEL_APPOINTMENT_CONFIRMATION_SCREEN as id, TAB_NAVIGATOR } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

import { longTitleStyle } from '../longTitle';

const texts = strings.CANCEL_APPOINTMENT.CANCEL_APPOINTMENT_CONFIRMATION;

const HEADER: StackNavigationOptions = {
  title: texts.title,
  headerTitleStyle: longTitleStyle,
  headerLeft: () => null,
  headerRight: () => (
    <HeaderButton
      withBoxStyle
      title={strings.DONE}
      accessibilityHint={texts.doneHint}
      onPress={() => go(TAB_NAVIGATOR)}
    />
  ),
};

export function CancelAppointmentConfirmationScreen() {
  useSetNavigationOptions(HEADER);
  return (
    <View testID={id} accessibilityLabel={id} style={styles.page}>
      <Image isLocalSvg source={CheckCircle} style={styles.icon} />
      <Text type="P1_B">{texts.title}</Text>
      <Text color={Colors.textColor2} textAlign="center">
        {texts.description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...containerStyles.loaderContainer, gap: spacing.sm, padding: spacing['4xl'] },
  icon: { width: 64, height: 64, tintColor: Colors.brandColor1 },
});
