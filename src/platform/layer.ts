import type { RefObject } from 'react';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { BackHandler } from 'react-native';

/** Makes the view behind the ref a layer over the app for as long as it is open: going back closes it. */
export function useLayer(isOpen: boolean, onClose: () => void): RefObject<View | null> {
  const layer = useRef<View>(null);
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      close();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);
  return layer;
}
