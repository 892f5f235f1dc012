/*
 * Tests the dashboard as a customer meets it, inside a real tab navigator and on a store made for
 * a named customer. Each test opens the page through `openHome`, which lets it pass its own loader
 * for the later parts and its own route parameters. The cases cover a failed load and its retry,
 * one section that throws, visits cancelled outside the page, and the toast for an early video
 * consultation.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import 'react-native-gesture-handler/jestSetup';

import { Text } from '@/components/Text';
import { operations } from '@/data/api/operations';
import { queryCache } from '@/data/queries/queryCache';
import type { DashboardSection } from '@/data/records/dashboard';
import { cancelAppointment } from '@/data/requests/appointment';
import type { ScreenProps } from '@/navigation/parameters';

import { storeOf } from '../../../../tests/localStore';
import { renderScreen } from '../../../../tests/renderScreen';
import type { LaterParts } from '../laterParts';
import { laterParts } from '../laterParts';

import { DashboardScreen } from './DashboardScreen';

// Jest lifts these calls above the imports, so the screen already gets the replacements when it is
// loaded.
jest.mock('expo-location', () => ({ getForegroundPermissionsAsync: async () => ({ canAskAgain: true }) }));
jest.mock('expo-notifications', () => ({}));
jest.mock('@/platform/RemoteSvg', () => ({ RemoteSvg: () => null }));
jest.setTimeout(30_000);

/**
 * For waits that span the loading of the page. No test has more than two of them, 20 seconds
 * together, which stays under the 30 allowed for a test.
 */
const patience = { timeout: 10_000 };
const Tab = createBottomTabNavigator();

/**
 * By default the later parts resolve at once and no parameters are set. The account is found by an
 * address built from the customer's name, and the `!` takes its existence for granted, so the name
 * must be one that `storeOf` knows.
 */
async function openHome(
  customer: string,
  { load = async (): Promise<LaterParts> => laterParts, params = {} } = {},
) {
  const { store, world } = await storeOf(customer);
  renderScreen(
    <NavigationContainer>
      <Tab.Navigator>
        <Tab.Screen name="DASHBOARD" initialParams={params}>
          {(props) => (
            <DashboardScreen {...(props as unknown as ScreenProps<'DASHBOARD'>)} loadLaterParts={load} />
          )}
        </Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
    { store },
  );
  return { store, account: world.findAccount(`${customer}@velmora.example`)! };
}

it('keeps its first screen when the rest fails to load, and tries again', async () => {
  // The first call fails and each later one succeeds, so the sections can only appear if pressing
  // the button calls the loader again.
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(laterParts);
  await openHome('plus', { load });
  const retry = await screen.findByRole('button', { name: 'Refresh' }, patience);
  expect(screen.getByText('PLUS MEMBER')).toBeTruthy();
  fireEvent.press(retry);
  expect(await screen.findByText('Questions About Your Color?', {}, patience)).toBeTruthy();
});

it('loses no more than the section that fails, until its content is good again', async () => {
  // React reports an error thrown while drawing to the console, which would flood the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  const Shipments = ({ data }: { data: unknown[] }) => {
    if (data.length) throw new Error('A picture is missing');
    return <Text>Nothing on its way</Text>;
  };
  // The later key wins in a spread, so just this one view is replaced.
  const sectionViews = { ...laterParts.sectionViews, 'upcoming-shipments': Shipments };
  await openHome('plus', { load: async () => ({ ...laterParts, sectionViews }) });
  expect(await screen.findByText('Questions About Your Color?', {}, patience)).toBeTruthy();
  expect(screen.getByText('PLUS MEMBER')).toBeTruthy();
  expect(screen.queryByText('Nothing on its way')).toBeNull();

  // Changes the cached answer without a request. The failing section gets a new `data` array,
  // which its boundary receives as `content`; with an empty array the view no longer throws and
  // draws its text.
  act(() => {
    queryCache.setQueriesData<DashboardSection[]>(
      { queryKey: [operations.dashboard.getDashboardSections.path] },
      (sections) =>
        sections?.map((section) =>
          section.code === 'upcoming-shipments' ? { ...section, data: [] } : section,
        ),
    );
  });
  expect(await screen.findByText('Nothing on its way')).toBeTruthy();
});

it('writes to the salon of a close visit, and follows cancellations made elsewhere', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const { store, account } = await openHome('plus');
  fireEvent.press(await screen.findByText('NEED HELP? TEXT US', {}, patience));
  // The link is encoded, so it is decoded before matching. Date and time depend on the day of the
  // run, hence the pattern fixes just their form.
  expect(decodeURIComponent(openURL.mock.lastCall![0])).toMatch(
    /^sms:\/\/2125550142&body=Hi Tressary Union Square, this is Paula Lane and I am scheduled for a Roots Only on \d+\/\d+ at \d+:\d\d [AP]M\.$/,
  );

  // What remains is nine days away.
  for (const { id } of account.salonFile.visits.slice(0, 3))
    await act(() => store.dispatch(cancelAppointment({ reservationId: id, reason: 'I am sick' })));
  // The visits were cancelled through the store, not by taps on the page. A single card is left,
  // and both the text link and "View All" must go with the others.
  await waitFor(() => expect(screen.getAllByText('View Details')).toHaveLength(1), patience);
  expect(screen.queryByText('NEED HELP? TEXT US')).toBeNull();
  expect(screen.queryByText('View All')).toBeNull();
});

it('tells who comes early to a video consultation', async () => {
  // Both flags are set, and the early message is the one expected.
  await openHome('new', { params: { earlyVCToast: true, lateVCToast: true } });
  expect(await screen.findByText(/^You're early/, {}, patience)).toBeTruthy();
});
