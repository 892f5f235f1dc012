import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { ErrorScreen } from '@/components/ErrorScreen';
import { HeaderButton } from '@/components/Header';
import { Input } from '@/components/Input';
import { Loader } from '@/components/Loader';
import { RadioButtonList } from '@/components/RadioButton';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { VqMessage } from '@/components/VqMessage';
import { useForm, useInputProps } from '@/components/form';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { cancelAppointment, getCancelAppointmentReasons } from '@/data/requests/appointment';
import type { RootState } from '@/data/store/state';
import { useAction } from '@/data/store/useAction';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { CANCEL_APPOINTMENT_CONFIRMATION_SCREEN, CANCEL_APPOINTMENT_SCREEN } from '@/navigation/routes';
import { cancellationPolicy } from '@/text/appointmentTexts';
import { strings } from '@/text/strings';

import { longTitleStyle } from '../longTitle';

import type { CancelValues } from './cancelReason';
import { checkReason, OTHER_REASON, reasonToSend } from './cancelReason';

const texts = strings.CANCEL_APPOINTMENT;
const REASONS = getCancelAppointmentReasons();

export function CancelAppointmentScreen({
  route,
  navigation,
}: ScreenProps<typeof CANCEL_APPOINTMENT_SCREEN>) {
  const { appointmentId, isSheerflare } = route.params;
  const request = useOwnRequest(REASONS);
  const reasons = useSelector((state: RootState) => state.cancelAppointment.cancelReasons);
  const cancellation = useAction(cancelAppointment);
  const report = useOutcomeToast();

  const cancel = async (values: CancelValues) => {
    const outcome = await cancellation.run({ reservationId: appointmentId, reason: reasonToSend(values) });
    // In the form's place: no way back leads to cancelling it again.
    if (report(outcome) && navigation.isFocused()) goInstead(CANCEL_APPOINTMENT_CONFIRMATION_SCREEN);
  };
  const form = useForm({ onSubmit: cancel, validator: checkReason, validateOnChange: true });
  const inputProps = useInputProps(form);
  const { handleSubmit } = form;
  const isDisabled = request.status !== 'SUCCESS' || form.formHasErrors || cancellation.isRunning;

  useLayoutEffect(() => {
    navigation.setOptions({
      title: texts.headerTitle,
      headerTitleStyle: longTitleStyle,
      headerRight: () => (
        <HeaderButton
          title={strings.CONFIRM}
          accessibilityHint={texts.confirmHint}
          disabled={isDisabled}
          onPress={handleSubmit}
        />
      ),
    });
  }, [navigation, isDisabled, handleSubmit]);

  if (request.status === 'LOADING') return <Loader fullScreen />;
  if (request.status !== 'SUCCESS') return <ErrorScreen onRetry={request.retry} />;
  if (cancellation.isRunning) return <Loader fullScreen text={texts.processing} />;

  return (
    <Screen
      isScrollView
      screenId={CANCEL_APPOINTMENT_SCREEN}
      scrollViewProps={{ keyboardDismissMode: 'interactive', contentContainerStyle: styles.page }}
    >
      <Text>{texts.description}</Text>
      <VqMessage text={cancellationPolicy({ isSheerflare })} />
      <View style={styles.reasons}>
        <Text type="P1_B" role="heading">
          {texts.reasonsTitle}
        </Text>
        <Text color={Colors.textColor4}>{texts.reasonsDescription}</Text>
        <RadioButtonList
          data={reasons.map((reason) => ({ value: reason, label: reason }))}
          value={form.values.cancelReason}
          error={form.errors?.cancelReason}
          onValueChange={(reason) => form.handleValueChange('cancelReason', reason)}
        />
        {form.values.cancelReason === OTHER_REASON && (
          <Input
            {...inputProps('cancelReasonText')}
            multiline
            label={texts.tellReasons}
            maxLength={100}
            displayError={false}
            style={styles.field}
          />
        )}
      </View>
      <Button
        large
        title={texts.confirmButton}
        testID={testIds.BOOK_APPOINTMENT_REVIEW_SCREEN.confirmAppointmentButton}
        accessibilityLabel={texts.confirmButton}
        accessibilityHint={texts.confirmHint}
        disabled={isDisabled}
        onPress={handleSubmit}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: spacing.lg, padding: spacing.lg },
  reasons: { flexGrow: 1, paddingTop: spacing.lg, borderTopWidth: 1, borderColor: Colors.uiColor5 },
  field: { height: 89, textAlignVertical: 'top' },
});
