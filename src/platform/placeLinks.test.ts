import { Linking } from 'react-native';

import { openNativeMap } from './nativeMap';
import { openPhone, openTextMessage } from './phone';

let mockOS = 'android';
jest.mock('./os', () => ({
  get OS() {
    return mockOS;
  },
}));

const name = 'Bond & 5th #2';
const encoded = 'Bond%20%26%205th%20%232';
const mapAt = (lat: string, lon: string) => () => openNativeMap({ name, coordinates: { lat, lon } });

it.each([
  ['ios', `maps://40.7,-74?q=${encoded}`, mapAt('40.7', '-74.0')],
  ['android', `geo:0,12?q=${encoded}`, mapAt('0', '12')],
  ['android', `geo:?q=${encoded}`, mapAt('40.7', '')],
  ['android', `geo:?q=${encoded}`, () => openNativeMap({ name })],
  ['ios', 'tel:2125550111', () => openPhone('(212) 555-0111')],
  ['ios', `sms://+12125550111&body=${encoded}`, () => openTextMessage('+1 (212) 555-0111', name)],
  ['android', `sms:2125550111?body=${encoded}`, () => openTextMessage('212 555 0111?body=x', name)],
])('on %s opens %s', async (os, address, open) => {
  mockOS = os;
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open();
  expect(openURL).toHaveBeenLastCalledWith(address);
});
