import { askBeforeReload } from '@/platform/askBeforeReload';

import { holdOnScreen } from './holds';

jest.mock('@/platform/askBeforeReload');

it('counts the end of a hold once, so that the browser goes on asking for the sake of another', () => {
  const stopAsking = jest.fn();
  jest.mocked(askBeforeReload).mockReturnValue(stopAsking);
  const letGo = holdOnScreen('checkout');
  letGo(true);
  letGo(false);
  expect(stopAsking).toHaveBeenCalledTimes(1);
});
