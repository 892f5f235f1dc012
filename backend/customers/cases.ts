/*
 * Example calls for the customer operations: who makes them, what is sent and the schema for the
 * reply. Where a call needs a link code or a token, sends is a function, because these have to
 * come from the world in which the call is made. The values are given as the operation takes them,
 * which can differ from what the handler reads: the link code is called code here and magicCode
 * there.
 */
import { z } from 'zod';

import { ProfileUpdate, SiteMessage, UserData } from '@/data/records/customer';
import {
  SignUpWithEmailResponse,
  SignUpWithPasskeysData,
  ValidateMagicCodeResponse,
} from '@/data/records/signIn';

import type { CasesOf } from '../server/case';

import { DEMO_PASSWORD, emailOf } from './persona';
import { storyPersonas } from './storyPersonas';

/**
 * Belongs to the first story persona, "new". The link cases below depend on that order: they make
 * a code for "new" and send this address, and the handler refuses a code whose account has another
 * one.
 */
const email = emailOf(storyPersonas[0]!);

/**
 * The address for createAccountWithEmail must not belong to a demo customer, or the answer is 409.
 * Colour match is asked as "plus" because createAccount gives only her a finished quiz, and the
 * schema needs a full product.
 */
export const customerCases: CasesOf<'customer'> = {
  loginWithEmail: { sends: { email, password: DEMO_PASSWORD }, gives: SignUpWithEmailResponse },
  loginWithApple: {
    sends: { code: 'code', user: { appleId: 'apple-1', email } },
    gives: SignUpWithEmailResponse,
  },
  loginWithGoogle: { sends: email, gives: SignUpWithEmailResponse },
  createAccountWithEmail: {
    sends: {
      email: 'jane@example.com',
      password: DEMO_PASSWORD,
      phone: '5551234567',
      optInSmsTransactional: true,
      optInSmsMarketing: false,
    },
    gives: SignUpWithEmailResponse,
  },
  verifyMagicLinkCipherStr: {
    as: 'new',
    // Made for the account that calls, so the handler finds it under this code.
    sends: (account, world) => world.newLinkCode(account),
    gives: ValidateMagicCodeResponse,
  },
  loginWithMagicLink: {
    as: 'new',
    // Code and address must belong to the same account, or the sign-in is refused.
    sends: (account, world) => ({ code: world.newLinkCode(account), email }),
    gives: SignUpWithEmailResponse,
  },
  signUpWithPasskeys: {
    sends: { email: 'jane@example.com', firstName: 'Jane', lastName: 'Doe' },
    gives: SignUpWithPasskeysData,
  },
  logout: { as: 'new' },
  modifyUserData: { as: 'new', sends: { firstname: 'Nia', birthday: '1990-07-14' }, gives: ProfileUpdate },
  getHairProfileInfo: {
    as: 'plus',
    gives: z.object({
      quizAnswers: z.record(z.string(), z.unknown()),
      quizStarted: z.boolean(),
      quizComplete: z.boolean(),
    }),
  },
  forgotPassword: { sends: { email } },
  getInitializationData: {
    as: 'plus',
    sends: { version: '1.0.0', os: 'android', osVersion: '15' },
    gives: z.object({
      trackProps: z.record(z.string(), z.unknown()),
      userData: z.looseObject({
        id: z.number(),
        disabled: z.boolean(),
        quizAnswers: z.looseObject({ customerId: z.number() }),
      }) as never,
      version: z.object({ forceUpdate: z.boolean() }),
    }),
  },
  getForegroundData: {
    sends: { topics: 'mobile-home' },
    gives: z.object({ siteMessages: z.array(SiteMessage).min(1) }),
  },
  getUserData: { as: 'plus', gives: UserData },
  getSessionIdForWebview: {
    as: 'plus',
    gives: z.object({ 'connect.sid': z.string(), dig: z.string(), dug: z.string() }),
  },
  getBestColorMatch: {
    as: 'plus',
    gives: z.object({
      code: z.string(),
      name: z.string(),
      desc: z.string(),
      images: z.object({ standard: z.string() }),
      productType: z.string(),
      urlKey: z.string(),
    }),
  },
  applyUTMParamsToSession: { sends: { utm_source: 'mail' } },
  getShareableLinks: {
    as: 'plus',
    gives: z.object({
      data: z.object({
        me: z.object({ shareable_link: z.string() }),
        links: z.object({ terms_url: z.string() }),
      }),
    }),
  },
  sendReview: {
    as: 'plus',
    sends: { feedback: 'Lovely', appVersion: '1.0.0', model: 'Phone', os: 'android', type: 'app' },
  },
  oneTimeLogInLink: { sends: { email } },
  deleteUserAccount: { as: 'new' },
  getCustomerOmniType: { as: 'plus', gives: z.object({ omniType: z.string() }) },
  refreshSessionToken: {
    as: 'plus',
    // Signs the account in once more to get a refresh token that this world has given out; a
    // made-up one would be answered with 401.
    sends: (account, world) => world.signIn(account).refresh_token,
    gives: z.object({ credentials: z.object({ token: z.string(), refresh_token: z.string() }) }),
  },
};
