import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { HeaderButton } from '@/components/Header';
import { Scaffold } from '@/components/Screen';
import { spacing } from '@/components/tokens';
import { setGuestMode } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type { AUTHENTICATION_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

import { useAutoLoginWithBiometrics } from '../biometry/useBiometry';

import { LoginView } from './LoginView';
import { SignUpView } from './SignUpView';
import { ToggleComponent } from './ToggleComponent';
import { useSignInFailures } from './useSignInFailures';

const HEADER = {
  title: strings.AUTHENTICATION_SCREEN.screenName,
  headerLeft: () => (
    <HeaderButton
      image={images.ICON_CLOSE}
      imageStyle={styles.closeIcon}
      accessibilityLabel={strings.COMMON.closeModal}
      accessibilityHint={strings.COMMON.closeModal}
      testID="close-modal-button"
      style={styles.close}
      onPress={goBack}
    />
  ),
};

export function AuthenticationScreen({ route, navigation }: ScreenProps<typeof AUTHENTICATION_SCREEN>) {
  const dispatch = useAppDispatch();
  const isLoginSelected = !route.params?.isSignUpSelected;
  const setIsLoginSelected = (isLogin: boolean) => navigation.setParams({ isSignUpSelected: !isLogin });
  const { lastSuccessfulEmail, isLoading } = useAutoLoginWithBiometrics();
  useSetNavigationOptions(HEADER);
  useSignInFailures();
  useEffect(() => void dispatch(setGuestMode()), [dispatch]);

  return (
    <Scaffold screenId="AUTHENTICATION_SCREEN" withSafeArea={{ bottom: true }}>
      <ToggleComponent isLoginSelected={isLoginSelected} setIsLoginSelected={setIsLoginSelected} />
      {!isLoginSelected && <SignUpView goToLogIn={() => setIsLoginSelected(true)} />}
      {isLoginSelected && !isLoading && (
        <LoginView savedEmail={lastSuccessfulEmail} goToSignUp={() => setIsLoginSelected(false)} />
      )}
    </Scaffold>
  );
}

const styles = StyleSheet.create({
  close: { padding: spacing.lg },
  closeIcon: { width: 16, height: 16 },
});
