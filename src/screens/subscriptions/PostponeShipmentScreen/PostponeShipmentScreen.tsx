import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { HeaderButton } from '@/components/Header';
import { Loaded } from '@/components/Loaded';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { useOutcomeToast } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import { Colors } from '@/components/tokens';
import { getPostponeInvalidDates, updateNextShippingDate } from '@/data/requests/subscription';
import { subscriptionStateSelector } from '@/data/selectors/subscription';
import { useAction } from '@/data/store/useAction';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { POSTPONE_SHIPMENT_CONFIRMATION_SCREEN, POSTPONE_SHIPMENT_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { formatDate, fromCalDate, getCalendarDisabledDates, getDateByDaysFromToday } from '@/text/dates';
import { strings } from '@/text/strings';

import { SingleDateCalendar } from './SingleDateCalendar';

const texts = strings.POSTPONE_SHIPMENT;
const ids = testIds.POSTPONE_SHIPMENT;

/** Moves the next shipment to a later day. */
export function PostponeShipmentScreen({
  route: { params },
  navigation,
}: ScreenProps<typeof POSTPONE_SHIPMENT_SCREEN>) {
  const { subscriptionId, originalDate } = params;
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const update = useAction(updateNextShippingDate);
  const [selectedDate, setSelectedDate] = useState(() => fromCalDate(originalDate));

  const request = useOwnRequest(useMemo(() => getPostponeInvalidDates({ subscriptionId }), [subscriptionId]));
  const { postponeInvalidDates } = useSelector(subscriptionStateSelector);
  // Until then the store holds those of the subscription that was paused last.
  const limits = request.status === 'SUCCESS' ? postponeInvalidDates : undefined;

  const confirm = async () => {
    const next = formatDate(selectedDate, 'CALENDAR_DAY_FORMAT');
    if (!report(await update.run({ subscriptionId, changes: { next } }))) return;
    trackEvent({ eventName: 'POSTPONED_SHIPMENT', properties: { subscriptionId, newSelectedDate: next } });
    if (navigation.isFocused()) go(POSTPONE_SHIPMENT_CONFIRMATION_SCREEN, { selectedDate: next });
  };
  const canConfirm = Boolean(limits) && !update.isRunning;
  useSetNavigationOptions({
    title: texts.title,
    headerRight: () => (
      <HeaderButton
        title={strings.CONFIRM}
        accessibilityHint={texts.return}
        testID={ids.confirmButton}
        disabled={!canConfirm}
        onPress={confirm}
      />
    ),
  });

  return (
    <Screen screenId={POSTPONE_SHIPMENT_SCREEN} style={styles.screen}>
      <Loaded request={request} data={limits} waiting={<Loader fullScreen testID={ids.loader} />}>
        {({ closeDates, maxSkipDays }) =>
          update.isRunning ? (
            <Loader fullScreen text={strings.SUBSCRIPTION.updatingNextDelivery} />
          ) : (
            <SingleDateCalendar
              value={selectedDate}
              onChange={setSelectedDate}
              disabledDates={getCalendarDisabledDates(closeDates)}
              minDate={fromCalDate(originalDate)}
              maxDate={maxSkipDays ? getDateByDaysFromToday(maxSkipDays) : undefined}
            />
          )
        }
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.uiColor1 },
});
