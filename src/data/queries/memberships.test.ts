import { act, waitFor } from '@testing-library/react-native';

import { httpClient } from '@/data/api/httpClient';

import { renderScreenHook } from '../../../tests/renderScreen';

import { usePauseMembership, useUnpauseMembership } from './memberships';
import { useSubscriptionDetails } from './subscriptions';

const details = (isPendingPause?: boolean) => ({
  data: { id: 1, type: 'subscriptionLegacy', subscription: { isPendingPause }, paymentProfile: {} },
});

it.each([
  { change: 'pause', isPausedAfter: true, status: 'SUCCESS' },
  { change: 'pause', isPausedAfter: false, status: 'ERROR' },
  { change: 'pause', isPausedAfter: undefined, status: 'SUCCESS' },
  { change: 'resume', isPausedAfter: false, status: 'SUCCESS' },
  { change: 'resume', isPausedAfter: true, status: 'ERROR' },
] as const)(
  'a $change that leaves the pause $isPausedAfter is $status',
  async ({ change, isPausedAfter, status }) => {
    jest
      .spyOn(httpClient, 'request')
      .mockResolvedValueOnce(details(change === 'resume'))
      .mockResolvedValueOnce({ data: {} })
      .mockResolvedValue(details(isPausedAfter));
    const { result } = renderScreenHook(() => ({
      shown: useSubscriptionDetails({ subscriptionId: 1 }),
      pause: usePauseMembership(),
      resume: useUnpauseMembership(),
    }));
    await waitFor(() => expect(result.current.shown.subscriptionDetails).toBeDefined());

    const asked = { membershipType: 'plenivoProPlus', skipCycles: 1 };
    expect(await act(() => result.current[change].run(asked))).toMatchObject({ status });
  },
);
