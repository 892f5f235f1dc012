import { QueryClient } from '@tanstack/react-query';

/** A browser refetches on focus and waits when it believes to be offline; a phone does neither, and so does the app. */
export const queryCache = new QueryClient({
  defaultOptions: {
    queries: { refetchOnWindowFocus: false, refetchOnReconnect: false, networkMode: 'always', retry: 1 },
    mutations: { networkMode: 'always' },
  },
});
