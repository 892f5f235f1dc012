/*
 * Lets unit tests use the app's real store and requests against the local back end, within one
 * process. storeOf starts a world, builds a store on a device without memories, points the shared
 * HTTP client at that world and signs in. The client has one adapter at a time, so the latest call
 * decides which world answers.
 */
import type { InternalAxiosRequestConfig } from 'axios';
import { AxiosError } from 'axios';

import { httpClient } from '@/data/api/httpClient';
import { loginWithEmail } from '@/data/requests/session';
import { configureStore } from '@/data/store/configureStore';

import { DEMO_PASSWORD } from '../backend/customers/persona';
import { createBackend } from '../backend/server/app';
import { startWorld } from '../backend/server/world';

import { forgetDevice } from './forgetDevice';

const backend = createBackend({ withControl: false });
let worlds = 0;

/** Has the local back end answer the app's requests without a network. */
export function answerRequests(worldName: string, ownHeaders: () => Record<string, string> = () => ({})) {
  httpClient.defaults.adapter = async (request: InternalAxiosRequestConfig) => {
    const token = request.headers.get('x-cust-auth');
    const response = await backend.request(httpClient.getUri(request).replace(/^.*\/api\//, '/api/'), {
      method: request.method?.toUpperCase(),
      headers: { 'x-world': worldName, ...ownHeaders(), ...(token && { 'x-cust-auth': String(token) }) },
      body: request.data,
    });
    const { status } = response;
    const answer = {
      data: await response.json(),
      status,
      statusText: '',
      headers: {},
      config: request,
    };
    // An adapter has to reject failures itself, so a status of 300 or more becomes an error that
    // carries the answer.
    if (status < 300) return answer;
    throw new AxiosError(`Request failed with status code ${status}`, undefined, request, undefined, answer);
  };
}

/** The app's store with a demo customer signed in, its requests answered by the local back end without a network. */
export async function storeOf(customer: string) {
  const worldName = `unit-${(worlds += 1)}`;
  const world = startWorld(worldName);
  await forgetDevice();
  const { store, restored } = configureStore();
  await restored;

  // The headers come from a function, so the token is read anew for each request, also after the
  // sign-in below.
  answerRequests(worldName, () => ({ 'x-cust-auth': store.getState().session.info?.token ?? '' }));
  await store.dispatch(loginWithEmail({ email: `${customer}@velmora.example`, password: DEMO_PASSWORD }));
  return { store, world };
}
