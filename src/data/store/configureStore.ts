import { combineReducers, configureStore as createStore, Tuple } from '@reduxjs/toolkit';
import type { Action, Reducer, Store } from '@reduxjs/toolkit';

import { parseError } from './parseError';
import { RESTORE, restoreAndKeep } from './persistence';
import type { PlainAction, RequestStore } from './requestAction';
import { requestMiddleware } from './requestAction';
import { requestEntries } from './requestStatus';
import type { Slice } from './slice';
import { reducerOf } from './slice';
import { slices } from './slices';
import type { RootState } from './state';
import { keepTokens, restoreTokens } from './tokens';

const reducers = Object.fromEntries(
  Object.entries<Slice<any>>(slices).map(([name, slice]) => [name, reducerOf(slice)]),
);
const combined: Reducer<any, Action> = combineReducers({ ...reducers, statusReducer: requestEntries });

function rootReducer(state: RootState | undefined, action: Action) {
  return action.type === RESTORE
    ? { ...state!, ...(action as PlainAction<object>).payload }
    : combined(state, action);
}

export type AppStore = RequestStore & Store<RootState>;

/** The store, and a promise that ends once the device's state and then the session's tokens are back in it. */
export function configureStore(initialState: Partial<RootState> = {}) {
  const store = createStore({
    reducer: rootReducer,
    preloadedState: initialState as RootState,
    middleware: () => new Tuple(requestMiddleware(parseError)),
    devTools: __DEV__,
  }) as AppStore;

  const restore = async () => {
    await restoreAndKeep(store);
    await restoreTokens(store);
    keepTokens(store);
  };
  return { store, restored: restore() };
}
