import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Whether the internet can be reached, as far as the device knows. Once it couldn't be, every later report that it can
 * calls back: the first try after a lost connection may come too early.
 */
export function useInternetReachable(onReturn?: () => void) {
  const [isReachable, setIsReachable] = useState<boolean>();
  const reportReturn = useEffectEvent(() => onReturn?.());

  useEffect(() => {
    let wasLost = false;
    const hear = ({ isInternetReachable }: { isInternetReachable?: boolean }) => {
      setIsReachable(isInternetReachable);
      if (isInternetReachable && wasLost) reportReturn();
      wasLost ||= isInternetReachable === false;
    };
    getNetworkStateAsync().then(hear, () => {});
    const subscription = addNetworkStateListener(hear);
    return () => subscription.remove();
  }, []);
  return isReachable;
}
