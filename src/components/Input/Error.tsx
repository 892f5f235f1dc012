import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';

import { errorColor } from './styles';

interface ErrorProps {
  error?: string | string[];
  showingError?: boolean;
}

/** The line under a field. Keeps its room while there is nothing to say. */
export const Error = ({ error, showingError = true }: ErrorProps) => (
  <View style={styles.container} accessibilityLiveRegion="polite">
    {showingError && (
      <Text type="P2" style={styles.message}>
        {Array.isArray(error) ? error[0] : error}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  container: { minHeight: 14, marginTop: 8 },
  message: { color: errorColor },
});
