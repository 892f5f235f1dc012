import { StyleSheet, View } from 'react-native';

import { VqWebView } from '@/components/VqWebView';
import { visitUsTestIds } from '@/components/testIds';
import { Colors } from '@/components/tokens';
import { buildSettings } from '@/platform/settings';

/** A page of the salons' part of the website. */
export const SalonPage = ({ name, onMessage }: { name: string; onMessage?: (message: string) => void }) => (
  <View testID={visitUsTestIds.WEBVIEW_SCREEN} style={styles.page}>
    <VqWebView
      url={`${buildSettings.WEBSITE_URL}/tressary/${name}`}
      style={styles.page}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.uiColor11 } });
