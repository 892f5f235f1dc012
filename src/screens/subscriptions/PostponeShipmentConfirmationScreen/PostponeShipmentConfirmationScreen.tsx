import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckCircle } from '@/assets/icons';
import { Button } from '@/components/Button';
import { CloseButton } from '@/components/Header';
import { Image } from '@/components/Image';
import { usePermissionModal } from '@/components/PermissionModal';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { ScreenProps } from '@/navigation/parameters';
import { POSTPONE_SHIPMENT_CONFIRMATION_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { useHardwareBack } from '@/platform/hardwareBack';
import { formatDay } from '@/text/dates';
import { strings } from '@/text/strings';

const texts = strings.POSTPONE_SHIPMENT.CONFIRMATION_SCREEN;
const ids = testIds.POSTPONE_SHIPMENT;

export function PostponeShipmentConfirmationScreen({
  route: { params },
  navigation,
}: ScreenProps<typeof POSTPONE_SHIPMENT_CONFIRMATION_SCREEN>) {
  const { requestPermission } = usePermissionModal();
  useEffect(() => void requestPermission('PUSH_NOTIFICATIONS'), [requestPermission]);

  // The whole flow closes, not just this screen of it.
  const close = useCallback(() => {
    if (navigation.isFocused()) navigation.getParent()?.goBack();
  }, [navigation]);
  useHardwareBack(close);
  useSetNavigationOptions(
    useMemo(
      () => ({
        headerLeft: () => null,
        headerRight: () => (
          <CloseButton
            accessibilityHint={strings.RETURN_MAIN}
            testID={ids.closeConfirmScreen}
            onPress={close}
          />
        ),
      }),
      [close],
    ),
  );

  return (
    <Screen screenId={POSTPONE_SHIPMENT_CONFIRMATION_SCREEN} style={styles.screen}>
      <View style={styles.message}>
        <Image isLocalSvg source={CheckCircle} style={styles.icon} />
        <Text type="P1_B" role="heading">
          {texts.title}
        </Text>
        <Text textAlign="center">{texts.description}</Text>
        <Text type="H2_B">{formatDay(params.selectedDate, 'SUBSCRIPTION_DATE_FORMAT')}</Text>
      </View>
      <Button large title={texts.button} testID={ids.backToSubscriptionButton} onPress={close} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: spacing.lg, backgroundColor: Colors.uiColor1 },
  message: { ...containerStyles.loaderContainer, gap: spacing['2xs'] },
  icon: { width: 96, height: 96, marginBottom: spacing.lg, tintColor: Colors.ctaColor1 },
});
