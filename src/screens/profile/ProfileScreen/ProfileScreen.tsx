import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';
import { logout } from '@/data/requests/session';
import { isSignedInSelector, useReduxSession } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/hooks';
import { useNavigations } from '@/navigation/useNavigations';

/** The way in and out, until the real profile takes its place. */
export function ProfileScreen() {
  const dispatch = useAppDispatch();
  const isSignedIn = useSelector(isSignedInSelector);
  const { user } = useReduxSession();
  const { goToLogin } = useNavigations();
  return (
    <View style={styles.page}>
      <Image source={images.VQ_ROUND_LOGO} style={styles.logo} />
      <Text type="H1_KAPRA" color={Colors.brandColor1} textAlign="center">
        {isSignedIn ? `Hello ${user.firstName}` : 'Hello'}
      </Text>
      {isSignedIn ? (
        <Button secondary title="LOG OUT" onPress={() => dispatch(logout())} style={styles.button} />
      ) : (
        <Button title="SIGN IN" onPress={goToLogin} style={styles.button} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: Colors.uiColor11,
  },
  button: { alignSelf: 'center' },
  logo: { width: 88, height: 88 },
});
