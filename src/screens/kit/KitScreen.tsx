/*
 * Shows one group of control samples at a time, under a row of tabs made from the keys of
 * `samples`. The chosen key is the screen's only state: it marks the tab and picks the component
 * to draw. A new entry in `samples` therefore gets its tab without a change here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PortalComponents } from '@/components/BottomSheet';
import { PortalHost } from '@/components/Portal';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';

import { samples } from './samples';

type Group = keyof typeof samples;
/**
 * Object.keys is typed as string[], hence the cast. The tabs stand in the order of these keys.
 */
const groups = Object.keys(samples) as Group[];

/** Every control in all its states, for those who build and test the app. */
export function KitScreen() {
  const [shown, setShown] = useState<Group>('Buttons');
  // The capital letter matters, as JSX takes a lower-case tag for a built-in element. The
  // ScrollView is keyed by group, so a change of tab starts at the top.
  const Samples = samples[shown];
  return (
    <View style={styles.screen}>
      <View style={styles.groups}>
        {groups.map((group) => (
          <TouchableOpacity
            key={group}
            role="tab"
            aria-selected={group === shown}
            onPress={() => setShown(group)}
          >
            <Text type="P3_B_SLH" color={group === shown ? Colors.ctaColor1 : Colors.textColor3}>
              {group}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <ScrollView key={shown} contentContainerStyle={styles.samples}>
        <Samples />
      </ScrollView>
      <PortalHost name={PortalComponents.bottomSheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.uiColor11 },
  groups: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.lg,
    rowGap: spacing['2xs'],
    padding: spacing.lg,
    backgroundColor: Colors.uiColor1,
  },
  samples: { padding: spacing.lg, gap: spacing['2xl'] },
});
