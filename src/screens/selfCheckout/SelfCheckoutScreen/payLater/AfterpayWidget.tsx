import { StyleSheet } from 'react-native';

import { spacing } from '@/components/tokens';
import { useScheduleToken } from '@/data/queries/ticket';
import { localBackendAddress } from '@/platform/localBackend';
import { buildSettings, IS_PRODUCTION } from '@/platform/settings';
import { GeneratedPage } from '@/platform/webView/WebView';
import { strings } from '@/text/strings';

import { widgetPage } from './widgetPage';

const script = IS_PRODUCTION ? buildSettings.AFTERPAY_WIDGET_URL : buildSettings.AFTERPAY_SANDBOX_WIDGET_URL;
const SCRIPT_URL = script.startsWith('/') ? localBackendAddress() + script : script;

/** The four payments that an amount comes to under a billing agreement. */
export function AfterpayWidget({ agreement, amount }: { agreement: string; amount: number }) {
  const token = useScheduleToken({ token: agreement }).data?.token;
  if (!token || !amount) return null;
  return (
    <GeneratedPage
      title={strings.PAY_LATER.schedule}
      html={widgetPage(SCRIPT_URL, token, amount)}
      baseUrl={buildSettings.WEBSITE_URL}
      style={styles.widget}
    />
  );
}

const styles = StyleSheet.create({ widget: { height: 400, marginTop: spacing.lg } });
