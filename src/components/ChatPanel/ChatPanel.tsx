import { useState } from 'react';
import { StyleSheet } from 'react-native';

import colorists from '@/assets/images/colorists.webp';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { useNavigations } from '@/navigation/useNavigations';
import { useChatPanel } from '@/platform/chat';
import { CONTACT_US_PHONE_NUMBER } from '@/text/constants';
import { strings } from '@/text/strings';

const texts = strings.CHAT_PANEL;
const close = () => useChatPanel.setState({ isOpen: false });

/** Takes the place of the vendor's chat in builds without it, and leads to customer care by phone. */
export function ChatPanel() {
  const isOpen = useChatPanel((panel) => panel.isOpen);
  const [wasOpened, setWasOpened] = useState(false);
  if (isOpen && !wasOpened) setWasOpened(true);
  return wasOpened && <Panel isOpen={isOpen} />;
}

function Panel({ isOpen }: { isOpen: boolean }) {
  const { openDialer } = useNavigations();
  return (
    <Modal label={texts.title} modalVisible={isOpen} onCloseModal={close} containerStyle={styles.panel}>
      <Image source={colorists} style={styles.colorists} />
      <Text type="H2_B" textAlign="center">
        {texts.title}
      </Text>
      <Text type="P1_SLH" textAlign="center">
        {texts.body}
      </Text>
      <Button
        large
        title={strings.formatString(texts.call, CONTACT_US_PHONE_NUMBER)}
        onPress={() => openDialer()}
      />
      <Button large secondary title={strings.CLOSE} onPress={close} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: spacing.lg,
    padding: spacing['2xl'],
    borderTopLeftRadius: borderRadius.lg,
    borderTopRightRadius: borderRadius.lg,
    backgroundColor: Colors.uiColor1,
  },
  colorists: { alignSelf: 'center', width: 196, height: 96 },
});
