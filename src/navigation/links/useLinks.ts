import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useAppStore } from '@/data/store/hooks';
import { getLaunchLink, onLink } from '@/platform/links';

import { openRoute } from '../go';
import { navigationRef } from '../navigationRef';

import { handleDeepLink } from './handleDeepLink';
import { resolvePath, stateOf } from './resolvePath';
import { withoutPrefix } from './url';

/** What the app starts with: the state that a link asked for, or nothing in particular. */
interface Launch {
  initialState?: InitialState;
}

const FIRST_SCREEN: InitialState = { routes: [] };

/** Follows the links that arrive. Until the one that started the app is understood there is no launch. */
export function useLinks({ hasLaunchLink }: { hasLaunchLink: boolean }) {
  const store = useAppStore();
  const [launch, setLaunch] = useState<Launch | undefined>(hasLaunchLink ? undefined : {});

  useEffect(() => {
    const follow = async (link: string | null) => {
      const target = await handleDeepLink(link, store);
      return target ? resolvePath(withoutPrefix(target)!) : undefined;
    };

    const start = async () => {
      const link = await getLaunchLink().catch(() => null);
      const route = await follow(link);
      // An address that was a link is not read a second time.
      setLaunch(link ? { initialState: route ? stateOf(route) : FIRST_SCREEN } : {});
    };
    if (hasLaunchLink) start();

    return onLink(async (link) => {
      const route = await follow(link);
      if (route) whenReady(() => openRoute(route.name, { params: route.parameters, path: route.path }));
    });
  }, [store, hasLaunchLink]);

  return launch;
}

function whenReady(act: () => void) {
  if (navigationRef.isReady()) return act();
  const stop = navigationRef.addListener('ready', () => {
    stop();
    act();
  });
}
