import * as SecureStore from 'expo-secure-store';

import { BiometryCredentialsStorage } from './biometryCredentialsStorage';

it('keeps a password for each e-mail, behind a check and under keys that the system takes', async () => {
  const setItem = jest.spyOn(SecureStore, 'setItemAsync');
  const [jane, other] = ['jane+hair@example.com', 'jane_2b.hair@example.com'].map(
    (email) => new BiometryCredentialsStorage(email),
  );
  await jane!.storePassword('first');
  await other!.storePassword('second');
  expect(await jane!.getCredentials()).toEqual({ email: 'jane+hair@example.com', password: 'first' });
  expect(await new BiometryCredentialsStorage('nobody@example.com').getCredentials()).toBeNull();
  for (const [key, , options] of setItem.mock.calls) {
    expect(key).toMatch(/^[\w.-]+$/);
    expect(options).toMatchObject({ requireAuthentication: true });
  }
});
