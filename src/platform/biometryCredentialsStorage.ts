import { openAppSettings } from './appSettings';
import { biometricStore } from './biometricStore';
import { getFaceIdPermission, requestFaceIdPermission } from './biometry';
import { deviceStorage } from './deviceStorage';

const LAST_EMAIL_KEY = 'biometricsSuccessfulLoginEmail';

interface StoredCredentials {
  email: string;
  password: string;
}

/** One customer's password behind the device's biometry, and whose turn it was last. Signing out leaves both. */
export class BiometryCredentialsStorage {
  constructor(private readonly email: string) {}

  async storePassword(password: string) {
    const credentials: StoredCredentials = { email: this.email, password };
    await biometricStore.setItem(this.email, JSON.stringify(credentials));
  }

  /** Has the device check its owner. A refused check reads like an empty store. */
  async getCredentials(): Promise<StoredCredentials | null> {
    try {
      return JSON.parse((await biometricStore.getItem(this.email)) ?? 'null');
    } catch {
      return null;
    }
  }

  static getLastSuccessfulEmail = () => deviceStorage.getItem(LAST_EMAIL_KEY).catch(() => null);

  static async saveSuccessfulEmail(email: string) {
    if (email) await deviceStorage.setItem(LAST_EMAIL_KEY, email);
  }

  /** Takes her password off the device, and her e-mail if she was the last. It may have been typed in capitals. */
  static async forget(email: string) {
    const last = await BiometryCredentialsStorage.getLastSuccessfulEmail();
    const wasLast = last?.toLowerCase() === email.toLowerCase();
    if (wasLast) await deviceStorage.removeItem(LAST_EMAIL_KEY);
    await biometricStore.removeItem(wasLast ? last : email);
  }

  static checkBiometryPermission = getFaceIdPermission;

  static async askBiometryPermission() {
    if ((await getFaceIdPermission()) === 'blocked') openAppSettings();
    return requestFaceIdPermission();
  }
}
