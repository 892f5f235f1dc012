import type { PropsWithChildren } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ChatFloatingButton } from '@/components/ChatFloatingButton';
import { RotatingBanners } from '@/components/RotatingBanners';
import { testIds } from '@/components/testIds';
import { ColorAlpha, Colors } from '@/components/tokens';
import type { SiteMessage } from '@/data/records/customer';

import { useFreeEdges } from './useFreeEdges';

type ScreenProps = PropsWithChildren<{
  screenId: string;
  style?: StyleProp<ViewStyle>;
  /** Its fields stay above the keyboard, and the first tap reaches its button. */
  isScrollView?: boolean;
  /** Each wins over the screen's own setting. */
  scrollViewProps?: ScrollViewProps;
  refreshControl?: ScrollViewProps['refreshControl'];
  /** Topics of the site messages above the content. */
  topics?: readonly string[];
  extraSiteMessages?: SiteMessage[];
  showChat?: boolean;
}>;

export function Screen({
  screenId,
  style,
  isScrollView = false,
  scrollViewProps,
  refreshControl,
  topics = [],
  extraSiteMessages,
  showChat = false,
  children,
}: ScreenProps) {
  const edges = useFreeEdges();
  const content = (
    <>
      {topics.length > 0 && (
        <RotatingBanners
          topics={topics}
          extraSiteMessages={extraSiteMessages}
          sliderStyle={styles.slider}
          style={styles.banners}
        />
      )}
      {children}
    </>
  );
  return (
    <SafeAreaView
      edges={edges}
      testID={screenId}
      accessibilityLabel={screenId}
      accessibilityHint={screenId}
      style={[styles.safeArea, style]}
    >
      {isScrollView ? (
        <ScrollView
          testID={testIds.SCREEN.scrollView}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          refreshControl={refreshControl}
          style={styles.container}
          {...scrollViewProps}
        >
          {content}
        </ScrollView>
      ) : (
        content
      )}
      {showChat && <ChatFloatingButton />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  safeArea: { flex: 1 },
  container: { flex: 1, backgroundColor: Colors.uiColor11 },
  banners: { backgroundColor: Colors.uiColor11 },
  slider: { backgroundColor: `${Colors.brandColor1}${ColorAlpha[15]}` },
});
