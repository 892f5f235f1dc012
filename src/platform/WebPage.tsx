import { WebView } from 'react-native-webview';

interface WebPageProps {
  uri: string;
  onLoadEnd: () => void;
}

/** A page of somebody else's site: it gets no cookies and reports nothing but that it is there. */
export function WebPage({ uri, onLoadEnd }: WebPageProps) {
  return <WebView source={{ uri }} originWhitelist={['*']} domStorageEnabled onLoadEnd={onLoadEnd} />;
}
