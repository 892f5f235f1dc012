import { useState } from 'react';
import { View } from 'react-native';

import { wantsLessMotion } from './lessMotion.web';
import type { EntranceProps } from './types';

/** Not by a style: a browser would play that again each time that a hidden tab comes to the front. */
export function Entrance({ fromY, duration, style, children }: EntranceProps) {
  const [enter] = useState(() => (view: View | null) => {
    if (wantsLessMotion()) return;
    const from = { offset: 0, opacity: 0, transform: `translateY(${fromY}px)` };
    (view as HTMLElement | null)?.animate([from], { duration, easing: 'ease' });
  });
  return (
    <View ref={enter} style={style}>
      {children}
    </View>
  );
}
