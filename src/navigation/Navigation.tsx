import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';

import { loginWithEmail, logout } from '@/data/requests/session';
import { isSignedInSelector, useReduxSession } from '@/data/selectors/session';
import { useAppDispatch, useLoading, useStatus } from '@/data/store/requestStatus';

import { useIdentity } from './root/useIdentity';
import { useSessionRequests } from './root/useSessionRequests';

export function Navigation() {
  useIdentity();
  useSessionRequests();
  return useSelector(isSignedInSelector) ? <Home /> : <SignIn />;
}

function Home() {
  const dispatch = useAppDispatch();
  const { user } = useReduxSession();
  return (
    <View style={styles.page}>
      <Text style={styles.title}>Hello {user.firstName}</Text>
      <Pressable role="button" onPress={() => dispatch(logout())}>
        <Text>LOG OUT</Text>
      </Pressable>
    </View>
  );
}

function SignIn() {
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const isLoading = useLoading(loginWithEmail);
  const { error } = useStatus(loginWithEmail);
  return (
    <View style={styles.page}>
      <Text style={styles.title}>Velmora</Text>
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
      <Pressable
        role="button"
        disabled={isLoading}
        onPress={() => dispatch(loginWithEmail({ email, password }))}
      >
        <Text>{isLoading ? '…' : 'LOG IN'}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, gap: 16 },
  title: { fontSize: 24 },
  input: { borderWidth: 1, borderColor: '#ccc', padding: 12 },
});
