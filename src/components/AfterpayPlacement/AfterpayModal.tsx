/*
 * Shows a web page about Afterpay in a window that slides in over the app. The parent owns the
 * visibility and hears through a callback when the cross is pressed; nothing here hides the window
 * by itself. The page part keeps its own loading state and covers the web view with a spinner
 * until a load has ended.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { buildSettings } from '@/platform/settings';
import { WebView } from '@/platform/webView/WebView';
import { Window } from '@/platform/window';
import { strings } from '@/text/strings';

import { AFTERPAY_CONSTANTS } from './constants';

interface AfterpayModalProps {
  isModalVisible: boolean;
  onClose: () => void;
}

/** Afterpay's own page about paying later. Nothing but the cross closes it. */
export function AfterpayModal({ isModalVisible, onClose }: AfterpayModalProps) {
  // Added as padding above the content, so that the cross stays clear of a status bar or notch.
  const { top } = useSafeAreaInsets();
  return (
    <Window aria-label="Afterpay" transparent animationType="slide" visible={isModalVisible}>
      <View style={[styles.content, { paddingTop: top }]}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={strings.COMMON.closeModal}
          hitSlop={20}
          style={styles.close}
          onPress={onClose}
        >
          <Text style={styles.cross}>X</Text>
        </TouchableOpacity>
        <InformationPage />
      </View>
    </Window>
  );
}

function InformationPage() {
  // Turns true once and never back, so later loads inside the page bring no spinner. The web view
  // is mounted beneath the cover from the start, since it must load for the cover to go.
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <View style={styles.page}>
      <WebView source={{ uri: buildSettings.AFTERPAY_INFORMATION_URL }} onLoadEnd={() => setIsLoaded(true)} />
      {!isLoaded && (
        <View style={[StyleSheet.absoluteFill, styles.loader]}>
          <ActivityIndicator color={AFTERPAY_CONSTANTS.COLORS.BLACK} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: AFTERPAY_CONSTANTS.COLORS.MINT },
  close: { alignSelf: 'flex-end', margin: 20 },
  cross: { fontSize: 20 },
  page: { flex: 1 },
  loader: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AFTERPAY_CONSTANTS.COLORS.MINT,
  },
});
