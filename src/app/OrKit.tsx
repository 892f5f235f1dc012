import type { PropsWithChildren } from 'react';
import { Suspense } from 'react';

import { IS_PRODUCTION } from '@/platform/settings';

import { later } from './navigators/laterCode';

const KitScreen = later(({ parts }) => parts.KitScreen());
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
