import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderShownContext } from '@react-navigation/elements';
import { useContext } from 'react';
import type { Edge } from 'react-native-safe-area-context';

/** The edges of the device that a screen has to keep clear of itself: a header does it above, the tabs do it below. */
export function useFreeEdges(): Edge[] {
  const isBelowHeader = useContext(HeaderShownContext);
  const isAboveTabs = useContext(BottomTabBarHeightContext) !== undefined;
  const edges: Edge[] = ['left', 'right'];
  if (!isBelowHeader) edges.push('top');
  if (!isAboveTabs) edges.push('bottom');
  return edges;
}
