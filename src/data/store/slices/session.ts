import type {
  BestColorMatch,
  HairProfileInfo,
  ShareableLinks,
  SignIn,
  StartUpProfile,
  TrackProps,
  WebSession,
} from '@/data/api/operations/customer';
import type { CustomerBackies, SiteMessage } from '@/data/records/customer';
import { getQuizAnswers, setIsQuizComplete, updateQuizAnswers } from '@/data/requests/quiz';
import * as requests from '@/data/requests/session';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface SessionInfo {
  token?: string;
  refreshToken?: string;
  /** Whose they are. */
  email?: string;
}
export type SignInType = 'email' | 'apple' | 'google';
export type SessionUser = Partial<SignIn['customer']> & { id?: number };
export type Profile = StartUpProfile & { bestColorMatch?: Partial<BestColorMatch> };

export interface SessionState {
  user: SessionUser | null;
  info: SessionInfo | null;
  data: Profile;
  hairProfileInfo: HairProfileInfo;
  backies: CustomerBackies[];
  signInType: SignInType | null;
  sessionIdForWebview: WebSession | null;
  redirectUrl: string | null;
  /** Which links open: unset until somebody has chosen to look around or to sign in. Screens ask `useIsSignedIn`. */
  isGuestMode: boolean | null;
  trackProps: TrackProps | null;
  shareableLinks: ShareableLinks | null;
  mustUpdate?: boolean;
  siteMessages: SiteMessage[];
  /** Counts the sign-ins and sign-outs of this run: what was asked under an earlier number belongs to somebody else. */
  sessionNumber: number;
}

export const session: Slice<SessionState> = {
  initial: {
    user: null,
    info: null,
    data: {},
    hairProfileInfo: {},
    backies: [],
    signInType: null,
    sessionIdForWebview: null,
    redirectUrl: null,
    isGuestMode: null,
    trackProps: null,
    shareableLinks: null,
    mustUpdate: false,
    siteMessages: [],
    sessionNumber: 0,
  },
  // Tokens live in the secure store, and a web session is as good as a token.
  stored: { except: ['info', 'sessionIdForWebview', 'sessionNumber'] },
  signOut: (state, initial) => ({
    ...initial,
    isGuestMode: true,
    sessionNumber: state.sessionNumber + 1,
  }),
  handlers: [
    on(requests.signIns, (state, { customer, credentials }: SignIn) => {
      state.user = customer;
      state.info = {
        token: credentials?.token,
        refreshToken: credentials?.refresh_token,
        email: customer?.email,
      };
      state.isGuestMode = false;
      state.sessionNumber += 1;
    }),
    on([requests.getUserData.success, requests.modifyUserData.success], (state, answer: ProfileAnswer) => {
      const { formattedBirthday, isDataCompleted, backies, ...fields } = answer;
      state.data = { ...state.data, ...fields, birthday: formattedBirthday };
      state.backies = backies ?? [];
      if (state.user) state.user.isDataCompleted = true;
    }),
    on(requests.setCustomerName, ({ data }, name) => {
      Object.assign(data, name);
    }),
    on(requests.updateSession, (state, info) => {
      state.info = { ...info, email: state.info?.email };
    }),
    on(requests.getInitializationData.success, (state, { trackProps, userData, version }) => {
      state.trackProps = trackProps ?? null;
      state.data = { ...userData, birthday: userData?.formattedBirthday };
      state.user = { ...state.user, id: userData?.quizAnswers?.customerId };
      state.mustUpdate = version?.forceUpdate;
    }),
    on(requests.getForegroundData.success, (state, { siteMessages }) => {
      state.siteMessages = siteMessages ?? [];
    }),
    on(requests.getSessionIdForWebview.success, (state, ids) => {
      state.sessionIdForWebview = { ...state.sessionIdForWebview, ...ids };
    }),
    on(requests.updateSignInType, (state, type) => {
      state.signInType = type;
    }),
    on(requests.setGuestMode, (state) => {
      state.isGuestMode = true;
    }),
    on(requests.setRedirectionUrl, (state, url) => {
      state.redirectUrl = url;
    }),
    on(requests.getBestColorMatch.success, (state, match) => {
      state.data.bestColorMatch = match;
    }),
    on(requests.getShareableLinks.success, (state, { data }) => {
      state.shareableLinks = data;
    }),
    on(requests.setIterableCampaignId, (state, campaignId) => {
      state.trackProps = { ...state.trackProps, campaignId };
    }),
    on(requests.getHairProfileInfo.success, (state, info) => {
      state.hairProfileInfo = info;
    }),
    on(updateQuizAnswers, ({ data }, answers) => {
      if (data.quizAnswers?.answers) Object.assign(data.quizAnswers.answers, answers);
    }),
    on(setIsQuizComplete, ({ data }, isComplete) => {
      data.isQuizComplete = isComplete;
    }),
    on(getQuizAnswers.success, ({ data }, saved) => {
      data.quizAnswers = saved;
    }),
  ],
};

type ProfileAnswer = Profile & { isDataCompleted?: boolean; backies?: CustomerBackies[] };
