/*
 * Draws one step of a bundle as a titled band with a sideways-scrolling row of round pictures to
 * choose from. It keeps no choice itself: a press reports the step and the value, and the new
 * selection comes back as a prop.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { chosen } from '@/platform/chosen';
import { strings } from '@/text/strings';

import type { Step } from './tonelyx';

interface BundleStepProps {
  /**
   * Counts from zero: index 1 is titled as step 2 and, being odd, gets the cream background.
   */
  index: number;
  step: Step;
  /**
   * Compared with the option values; when none matches, no ring is coloured.
   */
  selected?: string;
  /**
   * Takes the index along, so one callback can serve all the steps.
   */
  onSelected: (index: number, value: string) => void;
}

export const BundleStep = ({ index, step, selected, onSelected }: BundleStepProps) => (
  <View style={[styles.band, index % 2 === 1 && styles.cream]}>
    <Text type="P1_B" style={styles.title}>
      {strings.formatString(strings.PDP_SCREEN.brevane.step, index + 1)}: {step.title}
      <Text type="P2_B" color={Colors.brandColor2}>{` (${step.note})`}</Text>
    </Text>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.options}>
      {step.options.map(({ value, label, img }) => (
        <TouchableOpacity
          key={value}
          role="button"
          {...chosen(value === selected)}
          style={styles.option}
          onPress={() => onSelected(index, value)}
        >
          <View style={[styles.ring, value === selected && styles.selectedRing]}>
            <Image source={{ uri: img }} style={styles.picture} />
          </View>
          <Text type="P3_SLH" textAlign="center" numberOfLines={2}>
            {label}
          </Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  </View>
);

/**
 * Each ring has its border from the start, transparent until chosen, so choosing doesn't shift the
 * row. Picture 70, padding 4 and border 8 make 82, hence the radius of 41.
 */
const styles = StyleSheet.create({
  band: { gap: spacing.lg, paddingVertical: spacing.xl },
  cream: { backgroundColor: Colors.uiColor11 },
  title: { marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION },
  options: { paddingHorizontal: spacing.sm, gap: spacing['2xs'] },
  option: { width: 90, alignItems: 'center', gap: spacing['3xs'] },
  ring: { padding: 2, borderWidth: 4, borderRadius: 41, borderColor: 'transparent' },
  selectedRing: { borderColor: Colors.brandColor2 },
  picture: { width: 70, height: 70, borderRadius: 35, backgroundColor: Colors.uiColor5 },
});
