import type { AxiosInstance, AxiosRequestConfig, AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import { CanceledError, isAxiosError } from 'axios';

import { logout, updateSession } from '@/data/requests/session';
import type { AppStore } from '@/data/store/configureStore';
import { COOKIE_HEADER } from '@/platform/cookieHeader';
import { inOneTab, lookForOthers } from '@/platform/otherTabs';

import { renewTokens } from './renewTokens';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The sign-in that the request was first sent under. */
    _session?: number;
    /** The token that it was last sent with. */
    _token?: string;
    /** Its refusal started a token refresh; a second one is final. */
    _retry?: boolean;
    /** It waited for the refresh that another request had started; likewise. */
    _queued?: boolean;
    /** Brings its own token: it belongs to no sign-in, and a refusal is nothing to repair. */
    _hasOwnToken?: boolean;
  }
}

const TOKEN_HEADER = 'x-cust-auth';

/** Whether a failure is the server's or the network's, and says nothing about the session. */
function isOutage(error: unknown) {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  return !status || status === 408 || status === 429 || status >= 500;
}

/** Puts the session on every request and renews an expired one: once for all requests that it fails, in any tab. */
export function installSessionInterceptors(
  store: AppStore,
  client: AxiosInstance,
  catchUp: () => Promise<void>,
) {
  const session = () => store.getState().session;
  let refreshing: { refreshToken?: string; done: Promise<void> } | undefined;

  client.interceptors.request.use((request) => {
    const { info, sessionNumber } = session();
    request._session ??= sessionNumber;
    request._token = info?.token;
    if (info?.token && !request._hasOwnToken) request.headers.set(TOKEN_HEADER, info.token);
    return request;
  });

  client.interceptors.request.use((request) => {
    addCampaignCookie(request, session().trackProps?.campaignId);
    return request;
  });

  const isOfThisSession = ({ _session }: AxiosRequestConfig) => _session === session().sessionNumber;

  const keepFromOthers = (response: AxiosResponse) => {
    if (response.config._hasOwnToken || isOfThisSession(response.config)) return response;
    throw new CanceledError('Somebody else has signed in');
  };

  client.interceptors.response.use(keepFromOthers, async (failure) => {
    const request = isAxiosError(failure) && failure.response?.status === 401 ? failure.config : undefined;
    if (!request || request._retry || request._queued || request._hasOwnToken) throw failure;
    const { info } = session();
    if (!info || !isOfThisSession(request)) throw failure;
    // A late refusal of the token before says nothing about the one that has replaced it.
    if (request._token !== info.token) return client.request(request);

    const { refreshToken } = info;
    if (refreshing && refreshing.refreshToken === refreshToken) {
      request._queued = true;
      await refreshing.done.catch(() => {
        throw failure;
      });
      if (!isOfThisSession(request)) throw failure;
      return client.request(request).catch(() => {
        throw failure;
      });
    }

    request._retry = true;
    const refresh = { refreshToken, done: renewSession(refreshToken) };
    refreshing = refresh;
    try {
      await refresh.done;
    } finally {
      if (refreshing === refresh) refreshing = undefined;
    }
    if (!isOfThisSession(request)) throw failure;
    return client.request(request);
  });

  const renewSession = (refreshToken: string | undefined) =>
    inOneTab('session', async (hasWaited) => {
      // The customer may have left meanwhile, and another tab may have renewed the session: a refresh token serves once.
      const isCurrent = () => session().info?.refreshToken === refreshToken;
      const isRenewedElsewhere = async () => {
        await catchUp();
        return !isCurrent();
      };
      // After a wait there should be new tokens, which can take their time to show.
      if (await (hasWaited ? lookForOthers(isRenewedElsewhere) : isRenewedElsewhere())) return;
      try {
        const renewed = await renewTokens(client, refreshToken);
        if (renewed.token && isCurrent()) {
          store.dispatch(updateSession(renewed));
          // The next tab looks for the new tokens on the device.
          await catchUp();
        }
      } catch (error) {
        if (isOutage(error)) throw error;
        if (await lookForOthers(isRenewedElsewhere)) return;
        store.dispatch(logout.success());
        throw error;
      }
    });
}

function addCampaignCookie({ headers }: InternalAxiosRequestConfig, campaignId?: string | number) {
  const cookie = headers.get(COOKIE_HEADER)?.toString();
  if (!campaignId || cookie?.includes('campaignId')) return;
  headers.set(
    COOKIE_HEADER,
    cookie ? `${cookie}; campaignId=${campaignId}` : `vq_iterableCampaignId=${campaignId}`,
  );
}
