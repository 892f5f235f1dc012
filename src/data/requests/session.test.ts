/*
 * Checks what is left behind after signing out or deleting an account: tokens, stored password and
 * last e-mail.
 */
import { BiometryCredentialsStorage } from '@/platform/biometryCredentialsStorage';

import { storeOf } from '../../../tests/localStore';

import { deleteUserAccount, logout } from './session';

/**
 * The requests do not wait for their clean-up, so the tests give it a moment.
 */
const answered = () => new Promise((resolve) => setTimeout(resolve, 50));

it.each(['fresh', 'expired'])('leaves no way back into a session whose access token is %s', async (age) => {
  const { store, world } = await storeOf('plus');
  const { refreshToken } = store.getState().session.info!;
  if (age === 'expired') world.expireAccessTokens();
  await store.dispatch(logout());
  // The session is gone as soon as the dispatch ends, before the back end needs to have answered.
  expect(store.getState().session.info).toBeNull();
  await answered();
  expect(world.refresh(refreshToken!)).toBeUndefined();
});

it("takes the e-mail and the password off the device with her account, but nobody else's", async () => {
  const { store } = await storeOf('plus');
  const [hers, other] = ['PLUS@velmora.example', 'new@velmora.example'].map(
    (email) => new BiometryCredentialsStorage(email),
  );
  await BiometryCredentialsStorage.saveSuccessfulEmail('PLUS@velmora.example');
  for (const storage of [hers, other]) await storage!.storePassword('hair-color-1');
  await store.dispatch(deleteUserAccount());
  await answered();
  expect(await hers!.getCredentials()).toBeNull();
  // Forgetting goes by address, so another customer's password on the same device must survive.
  expect(await other!.getCredentials()).toMatchObject({ password: 'hair-color-1' });
  expect(await BiometryCredentialsStorage.getLastSuccessfulEmail()).toBeNull();
});
