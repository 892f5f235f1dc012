import { ScrollView } from 'react-native';

import { RefreshControl } from '../RefreshControl';

import type { PullScrollViewProps } from './types';

export const PullScrollView = ({ scrollY, isRefreshing, onRefresh, ...rest }: PullScrollViewProps) => (
  <ScrollView
    {...rest}
    scrollEventThrottle={16}
    onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
      // A browser reports once more when the scrolling has ended, and a page that was hidden meanwhile seems to be at its top.
      if (layoutMeasurement.height > 0) scrollY.set(contentOffset.y);
    }}
    refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
  />
);
