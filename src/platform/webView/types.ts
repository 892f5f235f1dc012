import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebSource {
  uri: string;
  headers?: Record<string, string>;
}

/** A page that the app has written itself. It runs apart from the app, and reports nothing. */
export interface GeneratedPageProps {
  html: string;
  /** Where the page counts as being from, on phones. */
  baseUrl: string;
  title: string;
  style?: StyleProp<ViewStyle>;
}

export interface PageState {
  url: string;
  title: string;
  loading: boolean;
}

/** What the app uses of the phones' web view. */
export interface WebViewProps {
  source: WebSource;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** No cookie, cache or storage of the page outlives the view. */
  incognito?: boolean;
  allowsInlineMediaPlayback?: boolean;
  showsHorizontalScrollIndicator?: boolean;
  showsVerticalScrollIndicator?: boolean;
  onNavigationStateChange?: (page: PageState) => void;
  onLoadProgress?: (event: { nativeEvent: PageState & { progress: number } }) => void;
  /** A page, the first or a further one, is asked for. */
  onLoadStart?: () => void;
  /** It is there. */
  onLoad?: () => void;
  /** Also called when the page can't be had. */
  onLoadEnd?: () => void;
  onError?: () => void;
  /** A text that the page posted. */
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  /** Asked before the page moves on to another. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  renderError?: () => ReactElement;
}
