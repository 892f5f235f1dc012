import type { Middleware } from '@reduxjs/toolkit';
import type { AxiosResponse } from 'axios';
import { isAxiosError } from 'axios';
import type { ZodType } from 'zod';

import { Logger } from '@/platform/crashReporting';
import { logError } from '@/platform/log';

import type { Leaving } from './holds';
import type { RootState } from './state';

type RequestStatus = 'LOADING' | 'SUCCESS' | 'ERROR' | 'NOT_STARTED';

export interface RequestEntry {
  status: RequestStatus;
  error?: string;
}

export interface PlainAction<Payload = unknown> {
  type: string;
  payload: Payload;
}

export interface PlainActionCreator<Payload> {
  (payload: Payload): PlainAction<Payload>;
  type: string;
}

export interface RequestStore {
  dispatch: {
    /** Gives how this one run ended, once that has reached the store. */
    (action: RunningAction): Promise<RequestEntry>;
    (action: object): Promise<void>;
  };
  getState: () => RootState;
  /** Called before what only reads: a customer who is leaving doesn't wait for that. */
  letGo?: () => void;
}

type Body<Argument, Result> = (argument: Argument, store: RequestStore) => Result | Promise<Result>;

export interface RunningAction {
  type: string;
  run: (store: RequestStore) => unknown;
}

/**
 * A named piece of work with the back end. Dispatching it emits NAME_REQUEST, runs the body and emits NAME_SUCCESS
 * with the result or NAME_ERROR with a text for the customer.
 */
export interface RequestAction<Argument = any, Result = any> extends Leaving {
  (argument: Argument): RunningAction;
  requestName: string;
  success: PlainActionCreator<Result>;
  error: PlainActionCreator<string | undefined>;
  reset: PlainActionCreator<void>;
}

/** What the success of a request action carries. */
export type ResultOf<Action> = Action extends RequestAction<any, infer Result> ? Result : never;

export function plainAction<Payload = void>(type: string): PlainActionCreator<Payload> {
  return Object.assign((payload: Payload) => ({ type, payload }), { type });
}

export function requestAction<Argument = void, Result = void>(
  name: string,
  body: Body<Argument, Result>,
  leaving?: Leaving,
): RequestAction<Argument, Result> {
  return Object.assign(
    (argument: Argument) => ({
      type: `${name}_REQUEST`,
      run: (store: RequestStore) => body(argument, store),
    }),
    {
      ...leaving,
      requestName: name,
      success: plainAction<Result>(`${name}_SUCCESS`),
      error: plainAction<string | undefined>(`${name}_ERROR`),
      reset: plainAction(`${name}_RESET`),
    },
  );
}

/** The usual body: call the operation, take its data. An answer that lacks what is `needed` is a failure. */
export function dataOf<Argument, Answer>(
  operation: (argument: Argument) => Promise<AxiosResponse<Answer>>,
  needed?: ZodType,
) {
  return async (argument: Argument) => {
    const { data } = await operation(argument);
    needed?.parse(data);
    return data;
  };
}

/** Thrown by a body that the customer called off: the request counts as not started. */
export class Cancelled extends Error {}

/** Thrown by a body that turns the request down for a reason it expects. The message is for the customer. */
export class Refusal extends Error {}

/** What the back end, the network or the customer did is expected. Anything else is a fault of ours, and is heard. */
export function reportUnexpected(name: string, error: unknown) {
  if (isAxiosError(error) || error instanceof Cancelled || error instanceof Refusal) return;
  logError(`${name} failed`, error);
  Logger.captureException(error);
}

/**
 * Runs request actions. What belongs to an earlier session than the present one is dropped, and the request counts as
 * not started: it would show one customer's data to the next.
 */
export function requestMiddleware(
  parseError: (error: unknown) => string | undefined,
): Middleware<object, RootState, any> {
  return ({ dispatch, getState }: RequestStore) =>
    (next) =>
    async (action) => {
      next(action);
      if (!isRunning(action)) return;

      const name = action.type.slice(0, -'_REQUEST'.length);
      const entry = () => getState().statusReducer[name]!;
      const entryAtStart = entry();
      const sessionAtStart = getState().session.sessionNumber;
      const isOutdated = () => getState().session.sessionNumber !== sessionAtStart;

      const dispatchInTime = async (one: object) => (isOutdated() ? NOT_STARTED : dispatch(one));
      const end = async (suffix: string, payload?: unknown) => {
        if (isOutdated()) {
          // By now the present customer may be waiting for an answer of her own.
          if (entry() === entryAtStart) await dispatch({ type: `${name}_RESET` });
          return NOT_STARTED;
        }
        const reduced = dispatch({ type: name + suffix, payload });
        // Read at once: another run may end before this one goes on.
        const outcome = entry();
        await reduced;
        return outcome;
      };
      try {
        // An answer that no slice can read fails here as well.
        return await end(
          '_SUCCESS',
          await action.run({ dispatch: dispatchInTime as typeof dispatch, getState }),
        );
      } catch (error) {
        reportUnexpected(name, error);
        return error instanceof Cancelled ? end('_RESET') : end('_ERROR', parseError(error));
      }
    };
}

const NOT_STARTED: RequestEntry = { status: 'NOT_STARTED' };

function isRunning(action: unknown): action is RunningAction {
  return typeof (action as RunningAction).run === 'function';
}
