import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import * as ReactNative from 'react-native';

import { PerfectcorpCameraView } from './PerfectcorpCameraView';
import { PerfectcorpManager } from './manager';
import type { CameraHandle } from './types';

const { Platform, UIManager } = ReactNative;
const TAG = 7;
const EFFECT = { guid: 'copper' };
const Commands = { create: 1, applyEffect: 2, takePhoto: 3, unMount: 4, stopCamera: 5 };

function showOn(os: 'ios' | 'android') {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(jest.requireActual('react-native'), 'findNodeHandle', 'get').mockReturnValue(() => TAG);
  jest.spyOn(UIManager, 'getViewManagerConfig').mockReturnValue({ Commands });
  const { calls } = jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockClear().mock;
  const camera = createRef<CameraHandle>();
  render(
    <PerfectcorpCameraView
      ref={camera}
      isComparatorPaneVisible={false}
      onFailure={() => {}}
      onLook={() => {}}
    />,
  );
  return { camera: camera.current!, sent: () => calls.map(([, ...command]) => command) };
}

afterEach(() => jest.useRealTimers());

it('is not available where the SDK is not linked', () => {
  expect(PerfectcorpManager.isAvailable()).toBe(false);
});

it.each([
  {
    os: 'android',
    commands: [
      ['2', [null]],
      ['1', [TAG]],
      ['2', [EFFECT]],
      ['3', []],
      ['4', [TAG]],
    ],
  },
  {
    os: 'ios',
    commands: [
      [2, [null]],
      [2, [EFFECT]],
      [0, []],
      [5, []],
    ],
  },
] as const)('speaks the commands of the native view on $os', ({ os, commands }) => {
  const { camera, sent } = showOn(os);
  camera.removeAllEffects();
  jest.advanceTimersByTime(1000);
  camera.applyEffect(EFFECT);
  camera.takePhoto();
  camera.stopCamera();
  expect(sent()).toEqual(commands);
});

it('creates no camera on Android once it was stopped', () => {
  const { camera, sent } = showOn('android');
  camera.stopCamera();
  jest.advanceTimersByTime(1000);
  expect(sent()).toEqual([['4', [TAG]]]);
});
