/*
 * Describes the calls about the customer: signing in and out, the account and profile, start-up
 * data and session tokens. The email, Apple, Google, magic link and new account calls all answer
 * with SignIn, so their results can be handled alike. A magic link takes two steps:
 * verifyMagicLinkCipherStr turns the link's code into a MagicCode, and loginWithMagicLink sends
 * that on. When an access token expires, renewTokens calls refreshSessionToken and reads
 * RefreshedTokens.
 */
import type { CustomerAddress } from '@/data/records/address';
import type { ProfileUpdate, SiteMessage, UserData } from '@/data/records/customer';

import { get, gives, post, sends, sendsNothing } from '../operation';

export interface SignIn {
  /**
   * The expiry may be missing, text or a Date, so convert it before comparing. JSON has no date
   * type, so it is text when it comes straight from a JSON answer.
   */
  credentials: { token: string; refresh_token: string; expiresAt?: string | Date };
  customer: { email: string; firstName: string; lastName: string; isDataCompleted: boolean };
}
export interface Credentials {
  email: string;
  password: string;
}
export interface AppleSignIn {
  code: string;
  /**
   * Apple hands over the name and email only the first time a customer authorises the app, so just
   * the appleId can be relied on.
   */
  user: { appleId: string; firstName?: string | null; lastName?: string | null; email?: string | null };
}
export interface NewAccount {
  email: string;
  password: string;
  /** Ten digits, or nothing. */
  phone?: string;
  /**
   * Both consents are required, so a refusal has to be sent as false and cannot be left out.
   */
  optInSmsTransactional: boolean;
  optInSmsMarketing: boolean;
}
/** What the code of a sent link stands for. */
export interface MagicCode {
  /**
   * Goes out again as `magicCode` in loginWithMagicLink.
   */
  code: string;
  email: string;
}
/**
 * The answer to this request holds a user id and a challenge for the device, not a SignIn, so it
 * brings no session tokens.
 */
export interface NewPasskey {
  email: string;
  firstName: string;
  lastName: string;
}
export interface UtmParams {
  utm_term?: string;
  utm_campaign?: string;
  utm_source?: string;
  utm_medium?: string;
  utm_content?: string;
}
export interface Feedback {
  feedback?: string;
  appVersion: string;
  model: string;
  os: string;
  type: 'app' | 'trs';
  /**
   * Not tied to the type: feedback of type 'trs' compiles without a code.
   */
  trsCode?: string;
}
export interface StartUpQuery {
  version: string;
  os: string;
  osVersion: string;
}
export type TrackProps = Record<string, unknown> & { campaignId?: string | number };
/** The profile as start-up data bring it: a guest's has neither id nor answers. */
export type StartUpProfile = Partial<Omit<UserData, 'quizAnswers'>> & {
  disabled?: boolean;
  /** "Net New", "Return Buyer" or something else. */
  visitorType?: string;
  /**
   * The full quizAnswers are omitted above before this looser field is added. Partial works one
   * level deep, so by itself it would make the field optional but keep the answers inside it
   * required.
   */
  quizAnswers?: Partial<UserData['quizAnswers']>;
};
/**
 * Any part may be absent, and the profile and address may also be null, so readers need a fallback
 * for each.
 */
export interface InitializationData {
  trackProps?: TrackProps;
  userData?: StartUpProfile | null;
  version?: { forceUpdate: boolean };
  defaultAddress?: CustomerAddress | null;
}
export interface HairProfileInfo {
  quizAnswers?: Record<string, unknown>;
  quizStarted?: boolean;
  quizComplete?: boolean;
}
/**
 * The first key contains a dot, so it has to be read with brackets.
 */
export interface WebSession {
  'connect.sid'?: string;
  dig?: string;
  dug?: string;
}
/**
 * Answered as a Partial, so each field may be missing, but images is whole when present: read
 * `images?.standard`.
 */
export interface BestColorMatch {
  code: string;
  name: string;
  desc: string;
  images: { standard: string };
  productType: string;
  urlKey: string;
}
/**
 * Arrives wrapped, so the terms are at `data.links.terms_url` of the answer.
 */
export interface ShareableLinks {
  me: { shareable_link: string };
  links: { terms_url: string };
  calls_to_action?: { confirmation?: { message?: string } };
}

/**
 * Where the caller's argument differs from what is sent, a small function builds the request:
 * loginWithGoogle takes the bare token 'abc' and sends { token: 'abc' }. A key may differ from its
 * path, as with oneTimeLogInLink and /getMagicLink.
 */
export const customerOperations = {
  loginWithEmail: post('/loginWithEmail', sends<Credentials>, gives<SignIn>),
  loginWithApple: post('/loginWithApple', sends<AppleSignIn>, gives<SignIn>),
  loginWithGoogle: post('/loginWithGoogle', (token: string) => ({ token }), gives<SignIn>),
  createAccountWithEmail: post('/createAccountWithEmail', sends<NewAccount>, gives<SignIn>),
  verifyMagicLinkCipherStr: get('/verifyMagicLinkCipherStr', (code: string) => ({ code }), gives<MagicCode>),
  loginWithMagicLink: post(
    '/loginWithMagicLink',
    ({ code, email }: MagicCode) => ({ magicCode: code, email }),
    gives<SignIn>,
  ),
  signUpWithPasskeys: post(
    '/signUpWithPasskeys',
    sends<NewPasskey>,
    gives<{ userId: string; challenge: string }>,
  ),
  logout: post('/logout', sendsNothing, gives<void>),
  modifyUserData: post('/modifyUserData', sends<Record<string, unknown>>, gives<ProfileUpdate>),
  getHairProfileInfo: get('/getHairProfileInfo', sendsNothing, gives<HairProfileInfo>),
  forgotPassword: post('/forgotPassword', sends<{ email: string }>, gives<void>),
  getInitializationData: get('/getInitializationData', sends<StartUpQuery>, gives<InitializationData>),
  getForegroundData: get(
    '/getForegroundData',
    sends<{ topics: string }>,
    gives<{ siteMessages?: SiteMessage[] }>,
  ),
  getUserData: get('/getUserData', sendsNothing, gives<UserData>),
  getSessionIdForWebview: get('/getSessionIdForWebview', sendsNothing, gives<WebSession>),
  getBestColorMatch: get('/getBestColorMatch', sendsNothing, gives<Partial<BestColorMatch>>),
  applyUTMParamsToSession: post('/applyUTMParamsToSession', sends<UtmParams>, gives<void>),
  getShareableLinks: get('/getShareableLinks', sendsNothing, gives<{ data: ShareableLinks }>),
  sendReview: post('/sendReview', sends<Feedback>, gives<void>),
  oneTimeLogInLink: post('/getMagicLink', sends<{ email: string }>, gives<void>),
  deleteUserAccount: post('/deleteUserAccount', sendsNothing, gives<void>),
  getCustomerOmniType: get('/getCustomerOmniType', sendsNothing, gives<{ omniType: string }>),
  refreshSessionToken: post(
    '/refreshSessionToken',
    (refreshToken?: string) => ({ refreshToken }),
    gives<RefreshedTokens>,
  ),
};

/**
 * Tokens may come nested or at the top level. renewTokens picks each one separately, nested first:
 * with credentials { token: 'a' } and a top-level refresh_token 'b' the session gets 'a' and 'b'.
 * It does not read idToken.
 */
export interface RefreshedTokens {
  credentials?: { token?: string; refresh_token?: string };
  token?: string;
  refresh_token?: string;
  idToken?: string;
}
