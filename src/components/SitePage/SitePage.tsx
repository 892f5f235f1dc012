import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { VqWebView } from '@/components/VqWebView';
import { Colors } from '@/components/tokens';
import { buildSettings } from '@/platform/settings';

interface SitePageProps {
  path: string;
  testID?: string;
  /** Where the app takes over from the website: at a page of it, or when the page posts a message. */
  handOver?: ({ atPath: string; onMessage?: undefined } | { onMessage: string; atPath?: undefined }) & {
    to: () => void;
  };
}

/** A screen that is a page of the maker's website. */
export function SitePage({ path, testID, handOver }: SitePageProps) {
  const navigation = useNavigation();
  // A page is reported when it begins to load, and again when it is there.
  const isHandedOver = useRef(false);
  const leave = () => {
    if (isHandedOver.current || !navigation.isFocused()) return;
    isHandedOver.current = true;
    handOver?.to();
  };
  const isTheEnd = (url: string) =>
    Boolean(handOver?.atPath) && url.includes(buildSettings.WEB_URL_WWW + handOver?.atPath);

  return (
    <View testID={testID} style={styles.page}>
      <VqWebView
        allowsInlineMediaPlayback
        url={buildSettings.WEBSITE_URL + path}
        style={styles.page}
        onNavigationStateChange={({ url }) => isTheEnd(url) && leave()}
        onMessage={({ nativeEvent }) => nativeEvent.data === handOver?.onMessage && leave()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.uiColor11 } });
