/*
 * Lays out a bottom sheet with a tier icon, a title, the caller's content and a foot of buttons.
 * The foot is built once, then placed inside the scroll view or below it. Visibility belongs to
 * the caller, whose `isVisible` and `onDismiss` pass straight through to `BottomSheet`.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/BottomSheet';
import { Text } from '@/components/Text';
import { IS_LOW_SCREEN, spacing } from '@/components/tokens';

import { TierIcon } from '../kit/TierIcon';

type MembershipSheetProps = PropsWithChildren<{
  isVisible: boolean;
  onDismiss: () => void;
  icon: string;
  iconSize: number;
  title: string;
  /** Holds a choice: its buttons come after that, however low the screen. Else they stay in sight. */
  isLarge?: boolean;
  buttons: ReactNode;
}>;

/** Asks a member whether she means a change. */
export function MembershipSheet({
  icon,
  iconSize,
  title,
  isLarge,
  buttons,
  children,
  ...sheet
}: MembershipSheetProps) {
  const { bottom } = useSafeAreaInsets();
  // The inset replaces the usual spacing and isn't added to it: an inset of 34 gives a padding of
  // 34, and one of 0 gives `spacing.lg`.
  const foot = <View style={[styles.buttons, { paddingBottom: bottom || spacing.lg }]}>{buttons}</View>;
  // A low screen gets the large anchor too, but its buttons still stay outside the scroll view
  // unless `isLarge` is set.
  return (
    <BottomSheet {...sheet} title="" label={title} anchor={isLarge || IS_LOW_SCREEN ? 'large' : 'medium'}>
      <ScrollView contentContainerStyle={[styles.content, styles.margins]}>
        <TierIcon icon={icon} size={iconSize} />
        <Text type="H2" role="heading" textAlign="center" style={styles.title}>
          {title}
        </Text>
        {children}
        {isLarge && foot}
      </ScrollView>
      {!isLarge && <View style={styles.margins}>{foot}</View>}
    </BottomSheet>
  );
}

/**
 * `flexGrow` lets short content fill the scroll view, which gives the foot's automatic top margin
 * room to push it to the bottom.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: spacing.sm },
  margins: { paddingHorizontal: spacing.lg },
  title: { textTransform: 'uppercase' },
  buttons: { gap: spacing['2xs'], marginTop: 'auto', paddingTop: spacing.sm },
});
