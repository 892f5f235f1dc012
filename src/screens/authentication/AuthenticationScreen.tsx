import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';
import { loginWithEmail } from '@/data/requests/session';
import { useAppDispatch, useLoading, useStatus } from '@/data/store/requestStatus';

/** E-mail and password, until the real sign-in takes its place. */
export default function AuthenticationScreen() {
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const isLoading = useLoading(loginWithEmail);
  const { error } = useStatus(loginWithEmail);
  return (
    <View style={styles.page}>
      <TextInput
        style={styles.input}
        aria-label="Email"
        placeholder="Email"
        value={email}
        onChangeText={setEmail}
      />
      <TextInput
        style={styles.input}
        aria-label="Password"
        placeholder="Password"
        secureTextEntry
        value={password}
        onChangeText={setPassword}
      />
      {error && <Text role="alert">{error}</Text>}
      <Button
        title="LOG IN"
        loading={isLoading}
        onPress={() => dispatch(loginWithEmail({ email, password }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, gap: 16, backgroundColor: Colors.uiColor11 },
  input: {
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.uiColor5,
    borderRadius: 4,
    backgroundColor: Colors.uiColor1,
  },
});
