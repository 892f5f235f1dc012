/*
 * Builds the buttons that go on a salon's card, as plain lists of title, labels and handler. One
 * list has a single button that makes the salon the customer's own; the other leads to the map or
 * to a booking. The choice is written to the store first and then sent through the mutation, whose
 * success closes the screen. The handlers take their salon from the caller at the time of the
 * press.
 */
import { useNavigation } from '@react-navigation/native';
import { isFuture } from 'date-fns';

import { testIds } from '@/components/testIds';
import { useSelectTRS } from '@/data/queries/salons';
import type { ListedSalon } from '@/data/records/salon';
import { setPreferredLocation } from '@/data/requests/salon';
import { useAppDispatch } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { go, goBack } from '@/navigation/go';
import { TRS_LOCATIONS_SCREEN } from '@/navigation/routes';
import { useRebookAppointment } from '@/navigation/useRebookAppointment';
import { readDate } from '@/text/dates';
import { strings } from '@/text/strings';

import type { SalonAction } from './TressaryItem';

const texts = strings.EXPLORE_TRESSARYS_SCREEN;
const ids = testIds.EXPLORE_TRESSARYS_SCREEN;

const spoken = (text: string) => ({ accessibilityLabel: text, accessibilityHint: text });

export const showOnMap = ({ _id }: ListedSalon) => go(TRS_LOCATIONS_SCREEN, { trs: { id: _id } });

/** The buttons of a salon's card, for each of the list's two purposes. */
export function useSalonActions() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { trackEvent } = useAnalytics();
  const { goToServiceStep } = useRebookAppointment();
  // The answer may arrive after the customer has moved on; going back then would close whichever
  // screen is on top.
  const { selectTRS, isLoading } = useSelectTRS({ onSuccess: () => navigation.isFocused() && goBack() });

  const select = (salon: ListedSalon) => {
    // Else the preferred salon could become another than the one that is being sent.
    if (isLoading || !navigation.isFocused()) return;
    dispatch(setPreferredLocation(salon));
    trackEvent({ eventName: 'PLENIVO_PRO_PLUS_CHANGED_LOCATION' });
    selectTRS(salon.code);
  };

  return {
    selecting: (): SalonAction[] => [{ title: texts.select, ...spoken(texts.select), onPress: select }],
    exploring: ({ neighborhood, openingDate }: ListedSalon): SalonAction[] => {
      // Test ids start with the neighborhood in lower case, so "SoHo" gives "soho-" and a salon
      // without one gives an id that starts with the hyphen.
      const place = (neighborhood ?? '').toLowerCase();
      return [
        {
          title: texts.viewDetails,
          ...spoken(texts.viewDetails),
          testID: `${place}-${ids.viewDetails}`,
          onPress: showOnMap,
        },
        {
          title: isFuture(readDate(openingDate)) ? texts.preBookService : texts.bookService,
          ...spoken(texts.bookService),
          testID: `${place}-${ids.bookNow}`,
          onPress: ({ _id }) => goToServiceStep(_id),
        },
      ];
    },
  };
}
