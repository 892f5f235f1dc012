import type { QueryFilters } from '@tanstack/react-query';
import { QueryClient } from '@tanstack/react-query';
import { startOfToday } from 'date-fns';

import type { Operation } from '@/data/api/operation';

/** A browser refetches on focus and waits when it believes to be offline; a phone does neither, and so does the app. */
export const queryCache = new QueryClient({
  defaultOptions: {
    queries: { refetchOnWindowFocus: false, refetchOnReconnect: false, networkMode: 'always', retry: 1 },
    mutations: { networkMode: 'always' },
  },
});

/** After a change: these reads are asked again, at once where a screen shows them, or else when one next does. */
export function renewQueries(...reads: readonly Operation[]) {
  return Promise.all(reads.map(({ path }) => queryCache.invalidateQueries({ queryKey: [path] })));
}

const UNASKED = {};

/**
 * Reads anew what is on show. Since nobody asked for that, a failure takes nothing away: all stays as it was. A pull that
 * takes over meanwhile fails for itself.
 */
function renewUnasked(filters: QueryFilters) {
  const shown = queryCache.getQueryCache().findAll({ ...filters, type: 'active', fetchStatus: 'idle' });
  for (const query of shown) {
    const { data, status, error } = query.state;
    query.fetch(undefined, { meta: UNASKED }).catch(() => {
      if (data !== undefined && query.state.fetchMeta === UNASKED) query.setState({ status, error });
    });
  }
}

/** For a screen that she comes back to. */
export const renewOnReturn = ({ path }: Operation) => renewUnasked({ queryKey: [path] });

/** For an app that stayed open overnight: what was read on an earlier day can be over by now, as visits are. */
export function renewWhatIsOfYesterday() {
  const today = startOfToday().getTime();
  renewUnasked({ predicate: ({ state }) => state.dataUpdatedAt < today });
}

/** What the open screens now show of a read, without the answers that could not be renewed. */
export const freshAnswers = <Answer>({ path }: Operation) =>
  queryCache
    .getQueryCache()
    .findAll({ queryKey: [path], type: 'active' })
    .filter(({ state }) => state.status === 'success' && !state.isInvalidated)
    .map(({ state }) => state.data as Answer);
