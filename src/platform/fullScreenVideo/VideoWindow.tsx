import type { PropsWithChildren } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';

import { CrossIcon } from '@/assets/icons';

/** Holds a video, and the way back, where the system has no full-screen player of its own. */
export function VideoWindow({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal aria-label="Video" transparent animationType="slide" onRequestClose={onClose}>
      <View style={[styles.window, { paddingTop: top, paddingBottom: bottom }]}>
        {children}
        <Pressable
          role="button"
          aria-label="Close"
          style={[styles.close, { top: top + 8 }]}
          onPress={onClose}
        >
          <SvgXml xml={CrossIcon} width={24} height={24} color="#fff" />
        </Pressable>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#000' },
  close: {
    position: 'absolute',
    left: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#0006',
  },
});
