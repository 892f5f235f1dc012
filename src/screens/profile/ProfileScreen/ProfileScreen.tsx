import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { containerStyles, spacing } from '@/components/tokens';
import { logout } from '@/data/requests/session';
import { useIsSignedIn } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { PROFILE_SCREEN } from '@/navigation/routes';
import { RefreshControl } from '@/platform/RefreshControl';
import { APP_VERSION } from '@/platform/device';
import { strings } from '@/text/strings';

import { LegalLinks } from './LegalLinks';
import { ProfileMenu } from './ProfileMenu';
import { QuizResults } from './QuizResults';
import { useHairProfile } from './useHairProfile';

const texts = strings.PROFILE;

export function ProfileScreen() {
  const isSignedIn = useIsSignedIn();
  const { hairProfile, hasAnswers, isLoading, refresh } = useHairProfile(isSignedIn);
  const { trackEvent } = useAnalytics();
  const dispatch = useAppDispatch();

  function logOut() {
    trackEvent({ eventName: 'SESSION_LOGGED_OUT' });
    dispatch(logout());
  }

  return (
    <Screen
      screenId={PROFILE_SCREEN}
      isScrollView
      refreshControl={isSignedIn ? <RefreshControl {...refresh} /> : undefined}
    >
      <Text type="H1" role="heading" style={styles.title}>
        {texts.title}
      </Text>
      {isSignedIn &&
        (isLoading ? (
          <Loader style={hasAnswers ? styles.forAnswers : styles.forInvitation} />
        ) : (
          <QuizResults {...hairProfile} />
        ))}
      <ProfileMenu isSignedIn={isSignedIn} />
      <View style={styles.version}>
        <Text type="P2_B">{strings.formatString(texts.version, APP_VERSION)}</Text>
        {isSignedIn && (
          <Button
            secondary
            title={texts.logOut}
            accessibilityLabel={texts.logOut}
            accessibilityHint={texts.logOut}
            testID={testIds.PROFILE_SCREEN.logOutButton}
            onPress={logOut}
          />
        )}
      </View>
      <LegalLinks />
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: spacing.lg, paddingVertical: spacing['2xl'] },
  // The loader takes the room of what it waits for, so that the menu stays where it is.
  forAnswers: { height: 434 },
  forInvitation: { height: 240 },
  version: {
    ...containerStyles.centerSpacedRowContainer,
    minHeight: 44,
    marginTop: spacing.lg,
    paddingHorizontal: spacing.lg,
  },
});
