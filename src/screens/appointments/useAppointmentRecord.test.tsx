import { act, waitFor } from '@testing-library/react-native';

import { appointmentReset, getAppointmentById } from '@/data/requests/appointment';

import { storeOf } from '../../../tests/localStore';
import { renderScreenHook } from '../../../tests/renderScreen';

import { useAppointmentRecord } from './useAppointmentRecord';

it('waits for its own appointment, and keeps it whatever the store holds afterwards', async () => {
  const { store } = await storeOf('plus');
  const loadOther = () => store.dispatch(getAppointmentById({ appointmentId: 100204 }));
  await loadOther();

  const { result } = renderScreenHook(() => useAppointmentRecord(100205), { store });
  const shownId = () => result.current.record?.appointment._id;
  expect(result.current).toMatchObject({ record: undefined, request: { status: 'LOADING' } });
  await waitFor(() => expect(shownId()).toBe(100205));

  await act(loadOther);
  expect(shownId()).toBe(100205);
  act(() => void store.dispatch(appointmentReset()));
  expect(shownId()).toBe(100205);
});
