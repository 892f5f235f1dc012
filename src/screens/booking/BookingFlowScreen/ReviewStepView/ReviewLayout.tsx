import type { PropsWithChildren, ReactNode } from 'react';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Footer } from '@/components/Footer';
import { Colors, spacing } from '@/components/tokens';

import { bookingStyles } from '../../bookingStyles';

/** Below this height a fixed footer would leave the cards no room. */
const ROOMY_HEIGHT = 460;

type ReviewLayoutProps = PropsWithChildren<{ footer: ReactNode; isLocked: boolean }>;

/**
 * Scrolling cards above a fixed footer. On a small phone, and above the keyboard, the two scroll as one; they keep their
 * places in the tree, so that a field keeps the focus.
 */
export function ReviewLayout({ footer, isLocked, children }: ReviewLayoutProps) {
  const { bottom } = useSafeAreaInsets();
  const [isCramped, setCramped] = useState(false);
  const page = useRef<ScrollView>(null);
  const isTypingInFooter = useRef(false);

  return (
    <ScrollView
      ref={page}
      scrollEnabled={isCramped}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setCramped(nativeEvent.layout.height < ROOMY_HEIGHT)}
      onContentSizeChange={() => isTypingInFooter.current && page.current?.scrollToEnd()}
      style={[bookingStyles.page, isLocked && styles.locked]}
      contentContainerStyle={!isCramped && bookingStyles.fill}
    >
      <ScrollView
        scrollEnabled={!isCramped}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
      >
        {children}
      </ScrollView>
      <View
        onFocus={() => (isTypingInFooter.current = true)}
        onBlur={() => (isTypingInFooter.current = false)}
      >
        <Footer style={[styles.footer, { paddingBottom: bottom || spacing.sm }]}>{footer}</Footer>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  locked: { pointerEvents: 'none' },
  cards: { padding: spacing.lg, gap: spacing.sm },
  footer: { gap: spacing['2xs'], paddingTop: spacing.sm, borderTopWidth: 1, borderTopColor: Colors.uiColor5 },
});
