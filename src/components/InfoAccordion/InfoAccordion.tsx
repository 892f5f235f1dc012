/*
 * Shows a titled header that reveals or hides the children below it. One flag, kept in the
 * component, decides the chevron's direction, the expanded state given to assistive technology and
 * whether the body is rendered at all. A press on the header flips it.
 */
import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chevron } from '@/components/Chevron';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { AppColors, containerStyles, DEFAULT_HORIZONTAL_SEPARATION } from '@/components/tokens';

type InfoAccordionProps = PropsWithChildren<{ title: string; initiallyCollapsed?: boolean }>;

export function InfoAccordion({ title, initiallyCollapsed = true, children }: InfoAccordionProps) {
  // The prop is read at the first render only, so changing it later neither opens nor closes the
  // accordion. Children are unmounted while it is collapsed and lose their own state each time.
  const [isCollapsed, setIsCollapsed] = useState(initiallyCollapsed);
  const toggleCollapsed = () => setIsCollapsed(!isCollapsed);
  return (
    <View style={styles.container}>
      <TouchableOpacity
        activeOpacity={0.2}
        onPress={toggleCollapsed}
        style={[containerStyles.centerSpacedRowContainer, styles.header]}
        accessibilityRole="button"
        aria-expanded={!isCollapsed}
      >
        <Text style={styles.title}>{title}</Text>
        <Chevron direction={isCollapsed ? 'down' : 'up'} />
      </TouchableOpacity>
      {!isCollapsed && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    marginBottom: 16,
    paddingLeft: DEFAULT_HORIZONTAL_SEPARATION,
    paddingRight: 21,
    backgroundColor: AppColors.sandWhite,
  },
  header: { paddingVertical: 16 },
  title: { flexShrink: 1 },
  body: { paddingTop: 8, paddingBottom: 4 },
});
