import { waitFor } from '@testing-library/react-native';

const mockLoaded: string[] = [];
jest.mock('../settings', () => ({ buildSettings: { SEGMENT_WRITE_KEY: 'key' } }));
jest.mock('react-native-get-random-values', () => mockLoaded.push('random values'));
jest.mock('@segment/analytics-react-native', () => {
  mockLoaded.push('vendor');
  throw new Error('Not on this phone');
});

it('gives the vendor its random values first, and says so when it fails to load', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  await import('.');
  await waitFor(() => expect(error).toHaveBeenCalledWith(expect.stringContaining('Not on this phone')));
  expect(mockLoaded).toEqual(['random values', 'vendor']);
});
