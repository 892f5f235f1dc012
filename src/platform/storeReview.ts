import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The app store's own question for stars. The system decides whether it shows; a browser has none. */
export async function askForStoreReview() {
  try {
    if (await isAvailableAsync()) await requestReview();
  } catch {
    // She has said that she loves the app: no error should be the answer.
  }
}
