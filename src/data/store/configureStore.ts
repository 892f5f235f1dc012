import { combineReducers, configureStore as createStore, Tuple } from '@reduxjs/toolkit';
import type { Action, Reducer, Store } from '@reduxjs/toolkit';

import { parseError } from './parseError';
import { persistVisitPayments } from './persistVisitPayments';
import type { StoredState } from './persistence';
import { persist, RESTORE } from './persistence';
import type { PlainAction, RequestStore } from './requestAction';
import { requestMiddleware } from './requestAction';
import { requestEntries } from './requestStatus';
import type { Slice } from './slice';
import { reducerOf } from './slice';
import { slices } from './slices';
import type { RootState } from './state';

const reducers = Object.fromEntries(
  Object.entries<Slice<any>>(slices).map(([name, slice]) => [name, reducerOf(slice)]),
);
const combined: Reducer<any, Action> = combineReducers({ ...reducers, statusReducer: requestEntries });

function rootReducer(state: RootState | undefined, action: Action) {
  return action.type === RESTORE
    ? restored(state!, (action as PlainAction<StoredState>).payload)
    : combined(state, action);
}

/** What came back lies over the initial values, so that a field added since the last run is there. */
function restored(state: RootState, stored: StoredState): RootState {
  const slices = Object.entries(stored) as [keyof StoredState, object][];
  return {
    ...state,
    ...Object.fromEntries(slices.map(([name, fields]) => [name, { ...state[name], ...fields }])),
  };
}

export type AppStore = RequestStore & Store<RootState>;

/** The store, with what keeps it on the device: `restored` ends once all that was kept there is back. */
export function configureStore(initialState: Partial<RootState> = {}) {
  const store = createStore({
    reducer: rootReducer,
    preloadedState: initialState as RootState,
    middleware: () => new Tuple(requestMiddleware(parseError)),
    devTools: __DEV__,
  }) as AppStore;
  const { restored, catchUp } = persist(store);
  return { store, restored: Promise.all([restored, persistVisitPayments(store)]), catchUp };
}
