/*
 * Signs customers in and out, and loads or changes their account data. The three sign-ins follow
 * one path: the answer must carry a token, then the caller's `onSuccess` runs, and only then does
 * the request succeed. Work that must not hold up or spoil the outcome, such as telling the back
 * end of a logout or updating the stored e-mail, is started without waiting and its failures are
 * swallowed.
 */
import { z } from 'zod';

import type { AppleSignIn, Credentials, SignIn } from '@/data/api/operations/customer';
import { CustomerService } from '@/data/api/services';
import { filledRecord } from '@/data/records/fields';
import { dataOf, plainAction, Refusal, requestAction } from '@/data/store/requestAction';
import type { SessionInfo, SignInType } from '@/data/store/slices/session';
import { BiometryCredentialsStorage } from '@/platform/biometryCredentialsStorage';
import { strings } from '@/text/strings';

/** Runs before the session is stored; if it fails, so does the sign-in. */
interface SignInCallback {
  onSuccess?: (answer: SignIn) => unknown;
}

/** An answer without a token signs nobody in, whatever its status says. */
export function withToken<Answer extends SignIn>(answer: Answer) {
  // The optional chaining turns an empty answer or missing credentials into the same refusal,
  // instead of a TypeError.
  if (!answer?.credentials?.token) throw new Refusal(strings.COMMON.error);
  return answer;
}

export const loginWithEmail = requestAction(
  'LOGIN_WITH_EMAIL',
  async ({ onSuccess, ...credentials }: Credentials & SignInCallback) => {
    // The token is checked first, so `onSuccess` never sees an answer that signs nobody in.
    const data = withToken((await CustomerService.loginWithEmail(credentials)).data);
    await onSuccess?.(data);
    // Stored only after `onSuccess` has passed, so an address whose sign-in failed is not
    // remembered. The customer is signed in even if the device cannot store it.
    BiometryCredentialsStorage.saveSuccessfulEmail(credentials.email).catch(() => {});
    // The address that was typed goes along with the answer.
    return { ...data, email: credentials.email };
  },
);

export const loginWithApple = requestAction(
  'LOGIN_WITH_APPLE',
  async ({ onSuccess, ...account }: AppleSignIn & SignInCallback) => {
    const data = withToken((await CustomerService.loginWithApple(account)).data);
    await onSuccess?.(data);
    return data;
  },
);

export const loginWithGoogle = requestAction(
  'LOGIN_WITH_GOOGLE',
  async ({ onSuccess, token }: { token: string } & SignInCallback) => {
    const data = withToken((await CustomerService.loginWithGoogle(token)).data);
    await onSuccess?.(data);
    return data;
  },
);

/** A sign-in that was answered elsewhere: after sign-up or by a one-time link. */
export const notifyLoginLegacy = requestAction('NOTIFY_LOGIN_LEGACY', (answer: SignIn) => answer);

/** The successes that sign somebody in. */
export const signIns = [
  loginWithEmail.success,
  loginWithApple.success,
  loginWithGoogle.success,
  notifyLoginLegacy.success,
];

/** Signing out never depends on the network: telling the back end is best effort, and nothing waits for it. */
export const logout = requestAction('LOGOUT', (_: void, { getState }) => {
  // Handed to the call as an argument, because the store gives up `info` with this action while
  // the call may still be under way. Without a session there is nobody to sign out.
  const { info } = getState().session;
  if (info) CustomerService.logout(info).catch(() => {});
});

/**
 * Does no work itself; its actions tell the store that sign-up is over.
 */
export const finishSignUp = requestAction('FINISH_SIGN_UP', () => {});

type ProfileChanges = Record<string, unknown> & { birthday?: string; finishingSignUp?: boolean };

export const modifyUserData = requestAction(
  'MODIFY_USER_DATA',
  async ({ birthday, ...profile }: ProfileChanges, { dispatch }) => {
    // A missing or empty birthday is left out altogether: `yearFirst` would turn an empty one into
    // '--'.
    const { data } = await CustomerService.modifyUserData({
      ...profile,
      ...(birthday && { birthday: yearFirst(birthday) }),
    });
    // Reached only when the back end took the changes, so a failed save does not finish the
    // sign-up here.
    if (profile.finishingSignUp) dispatch(finishSignUp());
    return data;
  },
);

/** 07/14/1990 as the back end keeps it: 1990-07-14. */
function yearFirst(birthday: string) {
  // The parts are reordered, not padded: 7/4/1990 becomes 1990-7-4, so the input must have its
  // leading zeros already.
  const [month, day, year] = birthday.split('/');
  return [year, month, day].join('-');
}

export const getUserData = requestAction('GET_USER_DATA', dataOf(CustomerService.getUserData));
/**
 * The empty schema lets any object through, with or without fields, but not a string or `null`.
 */
export const getHairProfileInfo = requestAction(
  'GET_HAIR_PROFILE_INFO',
  dataOf(CustomerService.getHairProfileInfo, z.object({})),
);
export const forgotPassword = requestAction('FORGOT_PASSWORD', dataOf(CustomerService.forgotPassword));
export const oneTimeLogInLink = requestAction(
  'SEND_ONE_TIME_LOG_IN_LINK',
  dataOf(CustomerService.oneTimeLogInLink),
);
/**
 * Unlike the hair profile, an empty record is a failure here.
 */
export const getInitializationData = requestAction(
  'GET_INITIALIZATION_DATA',
  dataOf(CustomerService.getInitializationData, filledRecord),
);
export const getForegroundData = requestAction(
  'GET_FOREGROUND_DATA',
  dataOf(CustomerService.getForegroundData),
);
/**
 * The answer is of use only with the session cookie's value in it, so one without it fails here
 * and not later in the web view.
 */
export const getSessionIdForWebview = requestAction('GET_SESSION_ID_FOR_WEBVIEW', async () => {
  const { data } = await CustomerService.getSessionIdForWebview();
  if (!data?.['connect.sid']) throw new TypeError('The answer holds no web session');
  return data;
});
export const getBestColorMatch = requestAction(
  'GET_BEST_COLOR_MATCH',
  dataOf(CustomerService.getBestColorMatch),
);
/**
 * The answer wraps its links in a `data` field of its own, which has to be an object.
 */
export const getShareableLinks = requestAction(
  'GET_SHAREABLE_LINKS',
  dataOf(CustomerService.getShareableLinks, z.object({ data: z.object({}) })),
);
export const sendReview = requestAction('SEND_FEEDBACK', dataOf(CustomerService.sendReview));
export const deleteUserAccount = requestAction(
  'DELETE_USER_ACCOUNT',
  async (_: void, { getState }) => {
    // Must succeed before anything is forgotten: if the deletion fails, the stored e-mail and
    // password stay for the account that still exists.
    await CustomerService.deleteUserAccount();
    const { email } = getState().session.user ?? {};
    // Not awaited, as the account is already gone and trouble with the device's storage should not
    // make the deletion look failed.
    if (email) BiometryCredentialsStorage.forget(email).catch(() => {});
  },
  { leavingWaits: true },
);

export const setCustomerName = plainAction<{ firstName: string; lastName: string }>('SET_CUSTOMER_NAME');
export const updateSession = plainAction<SessionInfo>('UPDATE_SESSION');
export const updateSignInType = plainAction<SignInType>('UPDATE_SIGN_IN_TYPE');
export const setGuestMode = plainAction('SET_GUEST_MODE');
/**
 * `null` stands for no redirection.
 */
export const setRedirectionUrl = plainAction<string | null>('SET_REDIRECTION_URL');
export const setIterableCampaignId = plainAction<string | number>('SET_ITERABLE_CAMPAIGN_ID');
export const generateGuestId = plainAction('GET_GUEST_ID');
