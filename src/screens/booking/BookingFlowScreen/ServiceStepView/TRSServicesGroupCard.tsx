import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { FramedCard } from '@/components/Card';
import { Text } from '@/components/Text';
import { animDuration } from '@/components/animations';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { TRSServicesGroup } from '@/data/records/salonService';
import { strings } from '@/text/strings';

import { bookingStyles, SELECTED_BACKGROUND } from '../../bookingStyles';
import { Thumbnail } from '../Thumbnail';

type TRSServicesGroupCardProps = PropsWithChildren<{
  group: TRSServicesGroup;
  isSelected: boolean;
  onTap: () => void;
}>;

/** Opens to the cards of its services. It closes only when something else is chosen. */
export const TRSServicesGroupCard = ({ group, isSelected, onTap, children }: TRSServicesGroupCardProps) => (
  <FramedCard
    noShadow={isSelected}
    borderColor={isSelected ? Colors.ctaColor1 : undefined}
    propStyles={styles.card}
  >
    <Pressable
      role="button"
      aria-expanded={isSelected}
      onPress={() => !isSelected && onTap()}
      style={[styles.header, isSelected && styles.openHeader]}
    >
      <View style={styles.texts}>
        <Text type="H3" style={bookingStyles.upperCase}>
          {group.name}
        </Text>
        <Text type="P2" style={styles.description}>
          {group.description}
        </Text>
      </View>
      <Thumbnail uri={group.imageUrl} size={90} />
      <RadioButtonIndicator isSelected={isSelected} />
    </Pressable>
    {isSelected && (
      <View style={styles.services}>
        <View style={containerStyles.centerSpacedRowContainer}>
          <Text type="H3" role="heading" style={bookingStyles.upperCase}>
            {strings.SERVICES_GROUP_SECTION_VIEW.title}
          </Text>
          <Text type="P2">{strings.COMMON.required}</Text>
        </View>
        {children}
      </View>
    )}
  </FramedCard>
);

function RadioButtonIndicator({ isSelected }: { isSelected: boolean }) {
  const zoom = useAnimatedStyle(() => ({
    transform: [{ scale: withTiming(Number(isSelected), { duration: animDuration.short }) }],
  }));
  return (
    <View style={[styles.ring, isSelected && styles.selectedRing]}>
      <Animated.View style={[styles.dot, zoom]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: 150,
    padding: spacing.lg,
    paddingTop: spacing['6xl'],
    borderTopLeftRadius: 7,
    borderTopRightRadius: 7,
  },
  openHeader: { backgroundColor: SELECTED_BACKGROUND },
  texts: { flex: 1, gap: spacing.xs },
  description: { maxHeight: 200 },
  services: { padding: spacing.sm, paddingTop: spacing.lg, gap: spacing.sm },
  ring: {
    ...containerStyles.centerContainer,
    position: 'absolute',
    top: spacing.sm,
    right: spacing.lg,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.uiColor8,
  },
  selectedRing: { borderColor: Colors.ctaColor1 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.ctaColor1 },
});
