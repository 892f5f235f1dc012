import axios, { AxiosError } from 'axios';

import { apiAddress } from '@/platform/apiAddress';
import { buildSettings } from '@/platform/settings';
import { strings } from '@/text/strings';

const TIMEOUT_MS = 25_000;

/** The one client for the maker's back end. Other hosts never get its headers, tokens or cookies. */
export const httpClient = axios.create({
  baseURL: apiAddress(),
  timeout: TIMEOUT_MS,
  // To a customer, no answer in time is the same as no network.
  timeoutErrorMessage: 'Network Error',
  // The back end gives no such token, and each request would wait for the browser to look for it.
  withXSRFToken: false,
  headers: {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'x-api-key': buildSettings.X_API_KEY,
  },
});

// A Wi-Fi portal or a proxy answers every request with a page of its own, and calls that a success.
httpClient.interceptors.response.use((response) => {
  if (typeof response.data !== 'string' || !/^\s*</.test(response.data)) return response;
  const { config, request } = response;
  throw new AxiosError(strings.COMMON.somethingWentWrong, AxiosError.ERR_BAD_RESPONSE, config, request);
});
