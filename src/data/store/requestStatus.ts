import type { Action } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

import type { PlainAction, RequestAction, RequestEntry } from './requestAction';
import type { RootState } from './state';

export type RequestEntries = Readonly<Record<string, RequestEntry | undefined>>;

const SUFFIXES = [
  ['_REQUEST', 'LOADING'],
  ['_RESET', 'NOT_STARTED'],
  ['_ERROR', 'ERROR'],
  ['_SUCCESS', 'SUCCESS'],
] as const;

/** One entry a request, by name. Each outcome makes a new entry, even when it reads like the one before. */
export function requestEntries(entries: RequestEntries = {}, action: Action): RequestEntries {
  const match = SUFFIXES.find(([suffix]) => action.type.includes(suffix));
  if (!match) return entries;
  const [suffix, status] = match;
  const name = action.type.slice(0, action.type.lastIndexOf(suffix));
  const entry = status === 'ERROR' ? { status, error: (action as PlainAction<string>).payload } : { status };
  return { ...entries, [name]: entry };
}

const NEVER_RUN: Partial<RequestEntry> = {};

export function useStatus({ requestName }: RequestAction): Partial<RequestEntry> {
  return useSelector((state: RootState) => state.statusReducer[requestName] ?? NEVER_RUN);
}

export function useLoading(action: RequestAction) {
  return useStatus(action).status === 'LOADING';
}
