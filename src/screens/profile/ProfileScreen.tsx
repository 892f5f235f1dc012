import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';
import { logout } from '@/data/requests/session';
import { isSignedInSelector, useReduxSession } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/requestStatus';
import { useNavigations } from '@/navigation/useNavigations';

/** The way in and out, until the real profile takes its place. */
export default function ProfileScreen() {
  const dispatch = useAppDispatch();
  const isSignedIn = useSelector(isSignedInSelector);
  const { user } = useReduxSession();
  const { goToLogin } = useNavigations();
  return (
    <View style={styles.page}>
      {isSignedIn && <Text type="H2_B">Hello {user.firstName}</Text>}
      {isSignedIn ? (
        <Button secondary title="LOG OUT" onPress={() => dispatch(logout())} />
      ) : (
        <Button title="SIGN IN" onPress={goToLogin} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, gap: 16, backgroundColor: Colors.uiColor11 },
});
