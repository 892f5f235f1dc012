/*
 * Opens pages in the app's web view and writes down what the view reports. A button sets the
 * address, the view loads it, and finished navigations and posted messages are added to the list
 * of reports at the bottom. Another button puts a campaign value into the session store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { VqWebView } from '@/components/VqWebView';
import { spacing } from '@/components/tokens';
import { useSession } from '@/data/session/useSession';
import { buildSettings } from '@/platform/settings';

import { Sample } from '../Sample';

const { WEBSITE_URL } = buildSettings;
/**
 * Includes a page meant to have no title and an address on another host, beside the usual pages.
 */
const pages = {
  Packages: `${WEBSITE_URL}/tressary/service-packages`,
  'Gift card': `${WEBSITE_URL}/shopping/giftcard`,
  Memberships: `${WEBSITE_URL}/tressary/memberships?embed=true`,
  Questions: buildSettings.FAQ_URL,
  'No title': `${WEBSITE_URL}/untitled`,
  Elsewhere: 'https://parcels.example/1Z999',
};

/**
 * The campaign value "a b&c" holds a space and an ampersand, which would break a query if put in
 * unescaped.
 */
export function Website() {
  // No web view exists until a page is chosen. The address is also the view's key: another page
  // mounts a fresh view, while the same button pressed again changes nothing.
  const [url, setUrl] = useState<string>();
  const [reports, setReports] = useState<string[]>([]);
  // Adds to the latest list, as several events can arrive before the next render.
  const report = (text: string) => setReports((earlier) => [...earlier, text]);
  return (
    <>
      <Sample title="Visitor">
        <View style={styles.row}>
          <Button
            secondary
            title="Come from a campaign"
            onPress={() => useSession.getState().setUtmParams({ utm_source: 'a b&c' })}
          />
        </View>
      </Sample>
      <Sample title="Page">
        <View style={styles.row}>
          {Object.entries(pages).map(([name, address]) => (
            <Button key={name} title={name} onPress={() => setUrl(address)} />
          ))}
        </View>
      </Sample>
      <View style={styles.page}>
        {url && (
          <VqWebView
            key={url}
            url={url}
            onNavigationStateChange={(page) => !page.loading && report(`At ${page.url}`)}
            onMessage={({ nativeEvent }) => report(`Posted ${nativeEvent.data}`)}
          />
        )}
      </View>
      <Text type="P2" testID="reports">
        {reports.join('\n')}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing['2xs'] },
  page: { height: 560 },
});
