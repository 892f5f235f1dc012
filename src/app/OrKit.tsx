import type { PropsWithChildren } from 'react';
import { lazy, Suspense } from 'react';

import { IS_PRODUCTION } from '@/platform/settings';

const KitScreen = lazy(async () => (await import('@/app/navigators/screens')).loadKit());
const isAsked = !IS_PRODUCTION && globalThis.location?.pathname === '/kit';

/** Shows the page of all controls in place of the app at the address "/kit". */
export const OrKit = ({ children }: PropsWithChildren) =>
  isAsked ? (
    <Suspense>
      <KitScreen />
    </Suspense>
  ) : (
    children
  );
