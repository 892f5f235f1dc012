import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { Colors } from '@/components/tokens';
import type { ScreenProps } from '@/navigation/parameters';
import type { PODCAST_WEBVIEW_SCREEN } from '@/navigation/routes';
import { WebView } from '@/platform/webView/WebView';
import type { PageState } from '@/platform/webView/types';

/** An episode's page. It learns nothing about the customer, and closes as soon as it leads elsewhere. */
export function PodcastWebviewScreen({ route, navigation }: ScreenProps<typeof PODCAST_WEBVIEW_SCREEN>) {
  const { podcastUrl } = route.params;
  const [isShown, setIsShown] = useState(false);
  const [attempt, setAttempt] = useState(0);

  const follow = ({ url, title, loading }: PageState) => {
    if (url === podcastUrl) setIsShown((wasShown) => wasShown || (!loading && Boolean(title)));
    // A page reports each move more than once.
    else if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <View style={styles.fill}>
      {!isShown && <Loader style={styles.loader} />}
      <WebView
        key={attempt}
        source={{ uri: podcastUrl }}
        incognito
        allowsInlineMediaPlayback
        style={!isShown && styles.hidden}
        onNavigationStateChange={follow}
        onError={() => setIsShown(true)}
        renderError={() => (
          <View style={StyleSheet.absoluteFill}>
            <ErrorScreen
              hasRetryButton
              onRetry={() => {
                setIsShown(false);
                setAttempt(attempt + 1);
              }}
            />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: Colors.uiColor11 },
  loader: StyleSheet.absoluteFill,
  hidden: { opacity: 0 },
});
