/*
 * Shows the thanks and the receipt after a checkout, and offers the next booking in three places:
 * the header, a card and a prompt that comes up after a delay. The appointment's record is loaded
 * by id; until it is there, a loader or an error page with a retry stands in for the page. All
 * three offers go through one handler, which tracks the press, marks the prompt as answered and
 * opens the booking with the details of this visit.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckCircle } from '@/assets/icons';
import { Card } from '@/components/Card';
import { ErrorScreen } from '@/components/ErrorScreen';
import { HeaderBackButton, HeaderButton } from '@/components/Header';
import { Image } from '@/components/Image';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { DASHBOARD_SCREEN, THANK_YOU_SCREEN } from '@/navigation/routes';
import { useRebookAppointment } from '@/navigation/useRebookAppointment';
import { sameVisitAs, useAppointmentRecord, VisitReceipt } from '@/screens/appointments';
import { RESERVATION_STATUS } from '@/text/appointmentConstants';
import { SHOW_REBOOK_DURATION_IN_MS } from '@/text/constants';
import { strings } from '@/text/strings';

import { BookNowButton, RebookPrompt } from './RebookPrompt';

const texts = strings.THANK_YOU;

/** The receipt of a visit that was just paid, and the way to book the next one. */
export function ThankYouScreen({ route, navigation }: ScreenProps<typeof THANK_YOU_SCREEN>) {
  const { appointmentId } = route.params;
  const { record, request } = useAppointmentRecord(appointmentId);
  const { trackEvent } = useAnalytics();
  const { goToDateLocation } = useRebookAppointment();
  const isFocused = useIsFocused();
  // Two flags rather than one, as the answer may come before the prompt is due. Someone who books
  // from the header early sets isPromptAnswered, and the timer that fires later no longer brings
  // the prompt up.
  const [isPromptDue, setIsPromptDue] = useState(false);
  const [isPromptAnswered, setIsPromptAnswered] = useState(false);

  // The time runs from the first mount, loading included, so after a slow load the prompt may
  // appear together with the page. Clearing the timer keeps it from firing once the screen is
  // gone.
  useEffect(() => {
    const timer = setTimeout(() => setIsPromptDue(true), SHOW_REBOOK_DURATION_IN_MS);
    return () => clearTimeout(timer);
  }, []);

  // Marking the prompt as answered before moving on keeps it from showing again when she returns
  // to this screen.
  const trackAndRebook = () => {
    trackEvent({ eventName: 'SELF_CHECKOUT_REBOOK', properties: { appointmentId } });
    setIsPromptAnswered(true);
    goToDateLocation(sameVisitAs(record));
  };
  // Runs after each render, as the header's button closes over record. Set only once, it would
  // keep the handler from before the record had loaded. It also has to stand above the early
  // returns below, as hooks must run in the same order every time.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: texts.headerTitle,
      // Back leads to the dashboard, whichever screen came before.
      headerLeft: () => <HeaderBackButton label={texts.headerLeft} onPress={() => go(DASHBOARD_SCREEN)} />,
      headerRight: () => (
        <HeaderButton
          title={texts.headerRight}
          accessibilityHint={texts.rebookAppointmentHint}
          onPress={trackAndRebook}
        />
      ),
    });
  });

  // Loading is checked first, because the record may be absent simply for not having arrived,
  // which is no error yet.
  if (request.status === 'LOADING') return <Loader fullScreen />;
  if (!record) return <ErrorScreen hasRetryButton onRetry={request.retry} />;

  // An empty first name falls back to the general greeting too, which ?? would let through.
  const name = record.appointment.customer?.first_name || strings.DASHBOARD.beautiful;
  // The prompt also needs the focus: a modal would otherwise come up over whatever screen was
  // opened from here in the meantime.
  return (
    <Screen isScrollView screenId={THANK_YOU_SCREEN} scrollViewProps={{ contentContainerStyle: styles.page }}>
      <View style={styles.thanks}>
        <Image isLocalSvg source={CheckCircle} style={styles.check} />
        <Text type="H2_KAPRA" role="heading" color={Colors.brandColor1} textAlign="center">
          {strings.formatString(texts.title, name)}
        </Text>
        <Text textAlign="center">{texts.description}</Text>
      </View>
      <Card noShadow style={styles.offer}>
        <Text textAlign="center">{texts.rebookText}</Text>
        <BookNowButton testID={testIds.APPOINTMENT_WIDGET.viewDetailsButton} onPress={trackAndRebook} />
      </Card>
      {/* A record from before the payment lacks the tip, and is no receipt. */}
      {record.appointment.status === RESERVATION_STATUS.CHARGED && <VisitReceipt record={record} isBrief />}
      <RebookPrompt
        isVisible={isPromptDue && !isPromptAnswered && isFocused}
        onClose={() => setIsPromptAnswered(true)}
        onRebook={trackAndRebook}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingBottom: spacing['2xl'] },
  thanks: { alignItems: 'center', gap: spacing['2xs'], paddingBottom: spacing['2xl'] },
  check: { width: 110, height: 110, tintColor: Colors.brandColor1 },
  offer: { gap: spacing.lg },
});
