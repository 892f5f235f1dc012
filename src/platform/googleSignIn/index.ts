import { buildSettings } from '../settings';

const { GOOGLE_CLIENT_ID_IOS: iosClientId, WEB_GOOGLE_CLIENT_ID: webClientId } = buildSettings;

type Google = (typeof import('@react-native-google-signin/google-signin'))['GoogleSignin'];
let configured: Promise<Google> | undefined;

async function configure() {
  if (!webClientId) throw new Error('This build has no WEB_GOOGLE_CLIENT_ID');
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({ webClientId, iosClientId: iosClientId || undefined });
  return GoogleSignin;
}

/** Lets the customer choose a Google account. Gives its ID token, or nothing when she changed her mind. */
export async function signInWithGoogle(): Promise<string | undefined> {
  const google = await (configured ??= configure());
  await google.hasPlayServices();
  const { type, data } = await google.signIn();
  if (type === 'cancelled') return undefined;
  if (!data.idToken) throw new Error('No user data');
  return data.idToken;
}
