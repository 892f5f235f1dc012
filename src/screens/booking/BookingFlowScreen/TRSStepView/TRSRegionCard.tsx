import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { BoxView } from '@/components/BoxView';
import { Chevron } from '@/components/Chevron';
import { Text } from '@/components/Text';
import { animDuration } from '@/components/animations';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { Tressary } from '@/data/records/salon';
import { pluralize, strings } from '@/text/strings';

import { TRSSelectCard } from './TRSSelectCard';

interface TRSRegionCardProps {
  trsArea: string;
  trss: Tressary[];
  onTRSSelect: (id: number) => void;
}

/** A region that opens to its salons. */
export function TRSRegionCard({ trsArea, trss, onTRSSelect }: TRSRegionCardProps) {
  const [isExpanded, setExpanded] = useState(false);
  const toggle = () => setExpanded(!isExpanded);
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isExpanded ? '-90deg' : '90deg', { duration: animDuration.short }) }],
  }));

  return (
    <BoxView noPadding borderColor={Colors.uiColor5}>
      <Pressable role="button" aria-expanded={isExpanded} onPress={toggle} style={styles.header}>
        <View style={styles.names}>
          <Text>{trsArea}</Text>
          <Text type="P2">
            {strings.formatString(pluralize(trss.length, strings.TRS_STEP_VIEW.trssCount), trss.length)}
          </Text>
        </View>
        <Animated.View style={turn}>
          <Chevron direction="right" />
        </Animated.View>
      </Pressable>
      {isExpanded && trss.length > 0 && (
        // A finger closes the card anywhere. It is no button itself, since it holds some.
        <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.salons}>
          {trss.map(({ id, name, address, imageUrl }) => (
            <TRSSelectCard
              key={id}
              name={name}
              address={address}
              imageUrl={imageUrl}
              onSelect={() => onTRSSelect(id)}
            />
          ))}
        </Pressable>
      )}
    </BoxView>
  );
}

const styles = StyleSheet.create({
  header: { ...containerStyles.centerSpacedRowContainer, padding: spacing.lg, paddingRight: spacing['2xl'] },
  names: { flex: 1, gap: spacing['5xs'] },
  salons: { gap: spacing.sm, padding: spacing.lg, paddingTop: 0 },
});
