import type { ComponentRef } from 'react';
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { HostComponent, ViewProps } from 'react-native';
import { findNodeHandle, Platform, requireNativeComponent, StyleSheet, UIManager } from 'react-native';

import { NATIVE_VIEW } from './manager';
import type { PerfectcorpCameraViewProps } from './types';

type NativeView = HostComponent<ViewProps & { compareIndicatorPane: boolean; compareIndicator: boolean }>;

/** Only drawn where `PerfectcorpManager.isAvailable()`. */
const PerfectcorpViewManager: NativeView = requireNativeComponent(NATIVE_VIEW);

const CREATE_DELAY_MS = 1000;
const isAndroid = () => Platform.OS === 'android';

/** Without arguments of its own, a command is told the view's tag. */
function send(view: ComponentRef<NativeView> | null, name: string, args?: unknown[]) {
  const tag = findNodeHandle(view);
  if (!tag) return;
  const id: number | undefined = UIManager.getViewManagerConfig(NATIVE_VIEW).Commands[name];
  const command = isAndroid() ? String(id) : name === 'updateFromManager' ? (id ?? 0) : id!;
  UIManager.dispatchViewManagerCommand(tag, command, args ?? [tag]);
}

export function PerfectcorpCameraView({ ref, isComparatorPaneVisible }: PerfectcorpCameraViewProps) {
  const view = useRef<ComponentRef<NativeView>>(null);
  const creation = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (isAndroid()) creation.current = setTimeout(() => send(view.current, 'create'), CREATE_DELAY_MS);
    return () => clearTimeout(creation.current);
  }, []);

  useImperativeHandle(ref, () => ({
    applyEffect: (effect) => send(view.current, 'applyEffect', [effect]),
    removeAllEffects: () => send(view.current, 'applyEffect', [null]),
    takePhoto: () => send(view.current, isAndroid() ? 'takePhoto' : 'updateFromManager', []),
    stopCamera() {
      clearTimeout(creation.current);
      if (isAndroid()) send(view.current, 'unMount');
      else send(view.current, 'stopCamera', []);
    },
  }));

  return (
    <PerfectcorpViewManager
      ref={view}
      compareIndicatorPane={isComparatorPaneVisible}
      compareIndicator={isComparatorPaneVisible}
      style={StyleSheet.absoluteFill}
    />
  );
}
