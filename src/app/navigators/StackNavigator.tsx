/*
 * Builds a stack whose routes come from `routesOf.StackNavigator`, while the table here only says
 * how some of them look. The shared options apply to each screen, and a route's own entry
 * overrides them key by key. A route without an entry therefore keeps the back button, the centred
 * title and the header's colour.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';

import { BackButton, CloseButton } from '@/components/Header';
import { Colors, navigationStyles, responsiveValue, textStyles } from '@/components/tokens';
import { goBack } from '@/navigation/go';
import { routesOf } from '@/navigation/routeTree';
import { strings } from '@/text/strings';

import { NavigationHeaderDoneButton } from './NavigationHeaderDoneButton';
import { Stack, stackScreens } from './Stack';
import { HEADER_OPTIONS } from './headerOptions';

const SCREEN_OPTIONS: StackNavigationOptions = {
  headerBackButtonDisplayMode: 'minimal',
  headerLeft: () => <BackButton onPress={goBack} />,
  headerTitle: HEADER_OPTIONS.headerTitle,
  headerTitleAlign: 'center',
  headerTitleStyle: navigationStyles.headerTitleStyle,
  headerStyle: { backgroundColor: Colors.uiColor1 },
};
/**
 * A left side that is undefined would get the stack's own back button, so leaving it empty takes a
 * function that draws nothing.
 */
const NOTHING = () => null;
/** On the narrowest phones a long title would run under the button. */
const BESIDE_DONE: StackNavigationOptions = {
  headerTitleStyle: [
    navigationStyles.headerTitleStyle,
    responsiveValue({ sm: textStyles.H3, md: null, lg: null }),
  ],
};

/**
 * An empty title keeps the route's name off the header, which would show it if no title were set.
 * AppointmentConfirmation has neither a button on the left nor a swipe back, and its button on the
 * right doesn't navigate: it sets a parameter on the route.
 */
const options: Partial<Record<string, StackNavigationOptions>> = {
  BookingFlow: { title: '' },
  JoinWaitList: { title: strings.JOIN_WAITLIST.screenTitle },
  AppointmentCalendar: {
    title: strings.APPOINTMENT_CALENDAR_SCREEN.screenTitle,
    presentation: 'modal',
    headerLeft: () => <CloseButton onPress={goBack} />,
  },
  PlenivoProPlusPurchase: { title: '', presentation: 'modal', headerLeft: NOTHING },
  JoinWaitListConfirmation: BESIDE_DONE,
  AppointmentConfirmation: {
    ...BESIDE_DONE,
    title: strings.BOOK_APPOINTMENT.confirmationTitle,
    presentation: 'modal',
    headerLeft: NOTHING,
    headerRight: NavigationHeaderDoneButton,
    gestureEnabled: false,
  },
  ScheduleNextAppointmentScreen: { title: '', presentation: 'modal', headerShown: false },
  TrackOrderWebViewScreen: { title: '' },
  TryHairColorScreen: { title: strings.TRY_HAIR_COLOR_SCREEN.headerTitle },
};

/** Flows that open over everything else. */
export const StackNavigator = () => (
  <Stack screenOptions={SCREEN_OPTIONS}>{stackScreens(routesOf.StackNavigator, { options })}</Stack>
);
