/*
 * Answers the customer operations, from signing in and up to profile, quiz and referral data. Each
 * handler picks what it needs from the world, the account and the sent values, and returns plain
 * data or throws an ApiError. The ways to sign in or up all end in signInAnswer, so they reply in
 * one shape. A mailed link takes two steps: verifyMagicLinkCipherStr returns the code with its
 * address, and loginWithMagicLink wants both back.
 */
import { randomUUID } from 'node:crypto';

import { addressRecords } from '../addresses/records';
import { product } from '../products/catalogue';
import { answerTexts, bestShade } from '../quiz/demo';
import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';
import type { World } from '../server/world';
import { siteMessages } from '../settings/messages';
import { SHORTEST_PASSWORD } from '../site/passwordPages';
import { webSessionOf } from '../site/webSession';
import { allPhotos } from '../visits/records';

import type { Account } from './accounts';
import { changeProfile, phoneFrom } from './profileChanges';

/**
 * The session is given as lasting one hour, 3,600,000 milliseconds. isDataCompleted is false while
 * the first name is empty, as createNewAccount leaves it.
 */
function signInAnswer(world: World, account: Account) {
  const { email, firstName, lastName } = account.profile;
  return {
    credentials: {
      ...world.signIn(account),
      expiresAt: new Date(world.now().getTime() + 3_600_000).toISOString(),
    },
    customer: { email, firstName, lastName: lastName ?? '', isDataCompleted: Boolean(firstName) },
  };
}

/**
 * Shared by an unknown address and a wrong password, so the reply doesn't tell which of them it
 * was.
 */
const WRONG_CREDENTIALS = new ApiError(401, 'INVALID_CREDENTIALS', 'Invalid credentials');
const USED_LINK = new ApiError(400, 'INVALID_LINK', 'This link has been used or has expired.');
const WEBSITE = 'https://www.velmora.example';
/**
 * Asks only for something on both sides of an @ and no white space. A missing email is tested as
 * the text "undefined" and fails for want of the @.
 */
const EMAIL = /^\S+@\S+$/;

export const customerAnswers: AnswersOf<'customer'> = {
  '/loginWithEmail': ({ world, sent: { email, password } }) => {
    const account = world.findAccount(String(email));
    if (!account || account.password !== password) throw WRONG_CREDENTIALS;
    return signInAnswer(world, account);
  },
  '/loginWithApple': ({ world, sent: { user } }) => signInAnswer(world, customerWith(world, user?.email)),
  '/loginWithGoogle': ({ world, sent: { token } }) => signInAnswer(world, customerWith(world, token)),
  '/createAccountWithEmail': ({ world, sent: { email, password, phone } }) => {
    // The type is checked before the length, because a missing password has no length to read and
    // a list would have one.
    if (!EMAIL.test(email) || typeof password !== 'string' || password.length < SHORTEST_PASSWORD) {
      throw new ApiError(400, 'INVALID_ACCOUNT', 'Please check your email and password.');
    }
    if (world.findAccount(email)) {
      throw new ApiError(409, 'EMAIL_TAKEN', 'There is already an account with this email.');
    }
    // phoneFrom gives undefined unless there are exactly ten digits, so a phone it can't read is
    // left out and the sign-up still goes through.
    return signInAnswer(world, world.signUp(email, password, phoneFrom(phone)));
  },
  '/getMagicLink': ({ world, sent: { email } }) => {
    // Who has no account gets no mail, and nobody else learns of it.
    const account = world.findAccount(String(email));
    if (!account) return;
    // The code travels as magicCode, the name under which loginWithMagicLink reads it.
    // URLSearchParams escapes it for the address.
    const query = new URLSearchParams({ view: 'loginWithMagicLink', magicCode: world.newLinkCode(account) });
    world.sendMail(account.profile.email, `${WEBSITE}/signin?${query}`);
  },
  '/verifyMagicLinkCipherStr': ({ world, sent: { code } }) => {
    const account = world.accountOfLink(String(code));
    if (!account) throw USED_LINK;
    return { code, email: account.profile.email };
  },
  '/loginWithMagicLink': ({ world, sent: { magicCode, email } }) => {
    const account = world.redeemLink(String(magicCode));
    // A code that belongs to another address gets the same answer as one that can't be redeemed.
    if (!account || account.profile.email !== email) throw USED_LINK;
    return signInAnswer(world, account);
  },
  '/signUpWithPasskeys': () => ({ userId: randomUUID(), challenge: randomUUID() }),
  '/logout': ({ world, token }) => world.signOut(token),
  '/modifyUserData': ({ account: { profile }, isSignedIn, sent }) => {
    // An account is passed in even when nobody is signed in, so its presence proves nothing and
    // the flag has to be asked.
    if (!isSignedIn) throw new ApiError(401, 'UNAUTHORIZED', 'Please sign in first');
    // This changes the profile in place, so the reply below already shows the new values. Blank
    // names and unreadable birthdays leave the old ones standing.
    changeProfile(profile, sent);
    return {
      isDataCompleted: true,
      firstName: profile.firstName,
      lastName: profile.lastName ?? '',
      email: profile.email,
      phoneMain: profile.phoneMain,
      phoneMobile: profile.phoneMobile,
      birthday: profile.birthday,
    };
  },
  '/getHairProfileInfo': ({ account: { profile } }) => ({
    quizAnswers: answerTexts(profile.quizAnswers.answers ?? {}),
    quizStarted: Object.keys(profile.quizAnswers.answers ?? {}).length > 0,
    quizComplete: profile.isQuizComplete,
  }),
  '/forgotPassword': ({ world, sent: { email } }) => {
    const account = world.findAccount(String(email));
    // Without an account nothing is sent, and the reply is the same as with one.
    if (account)
      world.sendMail(account.profile.email, `${WEBSITE}/reset-password?code=${world.newLinkCode(account)}`);
  },
  '/getInitializationData': ({ account, isSignedIn }) => ({
    trackProps: { source: 'mobile-app' },
    userData: isSignedIn ? { ...account.profile, disabled: account.isDisabled } : {},
    version: { forceUpdate: false },
    defaultAddress: addressRecords(account).find(({ is_default_shipping }) => is_default_shipping),
  }),
  '/getForegroundData': ({ sent: { topics } }) => {
    // Topics come as one text with commas, on the messages too, and one topic in common is enough.
    // Spaces are not trimmed, so "a, b" asks for "a" and " b".
    const wanted = String(topics).split(',');
    const isWanted = (topic: string) => wanted.includes(topic);
    return {
      siteMessages: siteMessages.filter((message) => String(message.topics).split(',').some(isWanted)),
    };
  },
  '/getUserData': ({ world, account }) => ({ ...account.profile, backies: allPhotos(account, world) }) as any,
  '/getSessionIdForWebview': ({ account }) => ({
    'connect.sid': webSessionOf(account),
    dig: `dig-${account.profile.id}`,
    dug: `dug-${account.profile.id}`,
  }),
  '/getBestColorMatch': ({ account: { profile } }) => {
    const shade = bestShade(profile.quizAnswers.answers ?? {});
    // Without a matching shade the reply is an empty object, not an error.
    if (!shade) return {};
    const { code, name, short_description, images, product_type, urlKey } = product(shade);
    return {
      code,
      name,
      desc: short_description,
      images: { standard: images.pdp },
      productType: product_type,
      urlKey,
    };
  },
  '/applyUTMParamsToSession': () => {},
  '/getShareableLinks': ({ account: { profile, shareTitle } }) => ({
    data: {
      me: { shareable_link: `https://www.velmora.example/r/${profile.id}` },
      links: { terms_url: 'https://www.velmora.example/about/terms' },
      calls_to_action: { confirmation: { message: shareTitle } },
    },
  }),
  '/sendReview': () => {},
  '/deleteUserAccount': () => {},
  '/getCustomerOmniType': ({ account }) => ({ omniType: account.omniType }),
  '/refreshSessionToken': ({ world, sent: { refreshToken } }) => {
    const credentials = world.refresh(String(refreshToken));
    if (!credentials) throw new ApiError(401, 'INVALID_TOKEN', 'Please sign in again');
    return { credentials };
  },
};

/**
 * Finds existing accounts only: an address that nobody has, or none at all, leads to the 401 of a
 * wrong password and not to a new account.
 */
function customerWith(world: World, email: unknown) {
  const account = world.findAccount(String(email));
  if (!account) throw WRONG_CREDENTIALS;
  return account;
}
