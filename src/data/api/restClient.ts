import type { AxiosResponse } from 'axios';
import { isAxiosError } from 'axios';
import type { ZodType } from 'zod';
import { ZodError } from 'zod';

import { Logger } from '@/platform/crashReporting';
import { IS_PRODUCTION } from '@/platform/settings';
import { strings } from '@/text/strings';

import { httpClient } from './httpClient';

interface TypedRequest<Record> {
  path: string;
  method: string;
  queryParams?: object;
  body?: unknown;
  /** What the answer must look like. */
  response: ZodType<Record>;
  /** Whether a mismatch fails the request: by default it does, but customers get the raw answer instead. */
  throwOnParsingError?: boolean;
}

const isEmpty = (data: unknown) => typeof data === 'object' && Object.keys(data ?? {}).length === 0;

export const RestClient = {
  async execute<Record>(request: TypedRequest<Record>): Promise<Record> {
    const { path, method, queryParams, body, response, throwOnParsingError = !IS_PRODUCTION } = request;
    const { data } = await httpClient.request({ url: path, method, params: queryParams, data: body });
    const result = response.safeParse(data);
    if (result.success) return result.data;
    if (throwOnParsingError) throw result.error;

    if (IS_PRODUCTION) RestClient.sentryLogParsingError(path, result.error);
    console.error(`The answer of ${path} does not match its record: ${result.error.message}`);
    // One odd field is no reason to hide an answer, but no screen can draw one that is empty or of another kind.
    const isOfAnotherKind = method === 'GET' && result.error.issues.some((issue) => issue.path.length === 0);
    if (isOfAnotherKind || isEmpty(data)) throw result.error;
    return data;
  },

  /** Reports are grouped by endpoint and field, whichever list element it was. */
  sentryLogParsingError(path: string, error: ZodError) {
    const fieldKey = (error.issues[0]?.path ?? []).filter((step) => typeof step === 'string').join('-');
    Logger.captureMessage(`${error.name} in ${path}\n\nmessage:${error.message}`, [path, fieldKey]);
  },

  addResponseInterceptor(handlers: {
    onSuccess: (response: AxiosResponse) => AxiosResponse | Promise<AxiosResponse>;
    onError: (error: unknown) => unknown;
  }) {
    const id = httpClient.interceptors.response.use(handlers.onSuccess, handlers.onError);
    return () => httpClient.interceptors.response.eject(id);
  },

  /** A text for the customer. */
  getErrorMessage(error: unknown): string {
    if (!error) return '';
    if (typeof error === 'string') return error;
    // What a check of an answer finds is for developers.
    if (error instanceof ZodError) return strings.COMMON.error;
    const message = isAxiosError(error) ? error.response?.data?.err?.message : (error as Error).message;
    return typeof message === 'string' ? message : strings.COMMON.error;
  },
};
