import { deviceStorage } from './deviceStorage';

const LAST_EMAIL_KEY = 'biometricsSuccessfulLoginEmail';

export const BiometryCredentialsStorage = {
  async saveSuccessfulEmail(email: string) {
    if (email) await deviceStorage.setItem(LAST_EMAIL_KEY, email);
  },
};
