import { createNextState } from '@reduxjs/toolkit';
import type { Action, Reducer } from '@reduxjs/toolkit';

import type { PlainAction } from './requestAction';

/** A part of the store. Everything that depends on it (reducer, what is kept on the device, sign-out) follows from here. */
export interface Slice<State> {
  initial: State;
  /** Kept on the device between runs: whole, or all but some fields. */
  stored?: true | { except: (keyof State)[] };
  /** What the next person on this phone may still see of it. */
  signOut: 'keep' | 'reset' | ((state: State, initial: State) => State);
  /** May change the draft that they get or return a new state. */
  handlers: Handler<State>[];
}

interface Handler<State> {
  types: string[];
  reduce: (state: State, payload: any) => State | void;
}

interface Creator {
  (payload: any): PlainAction<any>;
  type: string;
}

/** Answers one action, or several with payloads of one kind. */
export function on<State, Action extends Creator>(
  actions: Action | Action[],
  reduce: (state: State, payload: ReturnType<Action>['payload']) => State | void,
): Handler<State> {
  return { types: [actions].flat().map(({ type }) => type), reduce };
}

const SIGNED_OUT = 'LOGOUT_SUCCESS';

export function reducerOf<State>({ initial, signOut, handlers }: Slice<State>): Reducer<State, Action> {
  const byType = new Map(handlers.flatMap(({ types, reduce }) => types.map((type) => [type, reduce])));
  return (state = initial, action) => {
    if (action.type === SIGNED_OUT) {
      if (signOut === 'keep') return state;
      return signOut === 'reset' ? initial : signOut(state, initial);
    }
    const reduce = byType.get(action.type);
    return reduce
      ? (createNextState(
          state,
          (draft) => reduce(draft as State, (action as PlainAction).payload) as any,
        ) as State)
      : state;
  };
}
