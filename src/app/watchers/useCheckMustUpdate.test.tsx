import { act } from '@testing-library/react-native';

import { getInitializationData } from '@/data/requests/session';
import { configureStore } from '@/data/store/configureStore';
import { showAlert } from '@/platform/alert';

import { renderScreenHook } from '../../../tests/renderScreen';

import { useCheckMustUpdate } from './useCheckMustUpdate';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/storePage', () => ({ openStorePage: jest.fn() }));

it('shows one alert at a time, for as long as the back end asks for an update', () => {
  const { store } = configureStore();
  renderScreenHook(useCheckMustUpdate, { store });
  const answer = (forceUpdate: boolean) =>
    act(() => void store.dispatch(getInitializationData.success({ version: { forceUpdate } })));
  const press = () => act(() => jest.mocked(showAlert).mock.lastCall![0].buttons![0]!.onPress!());

  for (const forceUpdate of [true, false, true]) answer(forceUpdate);
  expect(showAlert).toHaveBeenCalledTimes(1);
  press();
  expect(showAlert).toHaveBeenCalledTimes(2);
  answer(false);
  press();
  expect(showAlert).toHaveBeenCalledTimes(2);
});
