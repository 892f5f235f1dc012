import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { NoWifiIcon } from '@/assets/icons';
import { Button } from '@/components/Button';
import { HeaderBackButton, HeaderBar, HeaderLogoTitle } from '@/components/Header';
import { Image } from '@/components/Image';
import { MIN_BANNER_HEIGHT } from '@/components/RotatingBanners';
import { useFreeEdges } from '@/components/Screen';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import {
  Colors,
  containerStyles,
  DEFAULT_HORIZONTAL_SEPARATION,
  GLOBAL_HEADER_HEIGHT,
  spacing,
} from '@/components/tokens';
import { errorCodes } from '@/data/store/parseError';
import { useNavigations } from '@/navigation/useNavigations';
import { useReturn } from '@/navigation/useReturn';
import { useInternetReachable } from '@/platform/network';
import { IS_ANDROID } from '@/text/constants';
import { strings } from '@/text/strings';

const texts = strings.ERROR_SCREEN;
/** What the HTTP client says when no answer came. */
const NO_ANSWER = 'Network Error';

interface ErrorScreenProps {
  error?: string | { message?: string } | null;
  /** Also called when the internet comes back, and when the customer does. */
  onRetry?: () => void;
  /** Adds a header with the way back. */
  onBack?: () => void;
  /** On the home tab there is no way home: its button retries. */
  isHome?: boolean;
  /** Its button tries again, in place of leading home. */
  hasRetryButton?: boolean;
}

/** In place of the content of a screen that failed to load. */
export function ErrorScreen({
  error,
  onRetry,
  onBack,
  isHome = false,
  hasRetryButton = false,
}: ErrorScreenProps) {
  const { goToHome } = useNavigations();
  const isInternetReachable = useInternetReachable(onRetry);
  // A tab keeps its screen, and with it the failure: without this nothing but a new start would get rid of it.
  useReturn(onRetry);
  const edges = useFreeEdges();
  const message = typeof error === 'string' ? error : error?.message;
  const contentStyle = [styles.content, isHome && styles.belowHomeHeader];

  const button = hasRetryButton ? (
    <Button
      large
      title={strings.FULL_SCREEN_PLACEHOLDER.retryBtn}
      testID={testIds.ERROR_SCREEN.refreshEndpointButton}
      onPress={() => onRetry?.()}
    />
  ) : (
    <Button
      large
      title={texts.BACK_HOME.accessibilityLabel}
      accessibilityLabel={texts.BACK_HOME.accessibilityLabel}
      accessibilityHint={texts.BACK_HOME.accessibilityHint}
      testID={testIds.ERROR_SCREEN.backHomeButton}
      onPress={() => (isHome ? onRetry?.() : goToHome())}
    />
  );

  if (message === errorCodes.NETWORK_ERROR || (message === NO_ANSWER && isInternetReachable === false))
    return (
      <View style={contentStyle}>
        <Image isLocalSvg source={NoWifiIcon} style={styles.noWifi} />
        <Message>{texts.noInternet}</Message>
        {onRetry && button}
      </View>
    );

  return (
    <SafeAreaView
      edges={edges}
      testID={testIds.ERROR_SCREEN.screen}
      accessibilityLabel={texts.errorSectionAccLabel}
      accessibilityHint={texts.errorSectionAccLabel}
      style={[styles.screen, !!onBack && styles.withHeader]}
    >
      {onBack && (
        <HeaderBar leftComponent={<HeaderBackButton tintColor={Colors.ctaColor2} onPress={onBack} />} />
      )}
      <View style={contentStyle}>
        <HeaderLogoTitle />
        <Message>{texts.DEFAULT}</Message>
        {!!message && <Message>{message}</Message>}
        {button}
      </View>
    </SafeAreaView>
  );
}

function Message({ children }: { children: string }) {
  return (
    <Text type="P1_SLH" color={Colors.textColor2} textAlign="center" style={styles.message}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.uiColor11 },
  withHeader: { backgroundColor: Colors.uiColor1 },
  content: {
    ...containerStyles.loaderContainer,
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
    backgroundColor: Colors.uiColor11,
  },
  belowHomeHeader: {
    paddingTop: GLOBAL_HEADER_HEIGHT + MIN_BANNER_HEIGHT + (IS_ANDROID ? spacing['5xl'] : 0),
  },
  noWifi: { width: 64, height: 64, tintColor: Colors.textColor2 },
  message: { marginTop: 16, marginBottom: 36 },
});
