import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { FloatingActionButton } from '@/components/FloatingActionButton';
import { Image } from '@/components/Image';
import { testIds } from '@/components/testIds';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

/** Opens the chat with customer care, where the back end has it switched on for this system. */
export function ChatFloatingButton() {
  const { isGladlyEnabled, goToChat } = useNavigations();
  if (!isGladlyEnabled) return null;
  return (
    <FloatingActionButton
      testID={testIds.CHAT_BUBBLE}
      accessibilityLabel={strings.FAB_CHAT.accessibilityLabel}
      accessibilityHint={strings.FAB_CHAT.accessibilityHint}
      onTap={() => goToChat()}
    >
      <Image accessible={false} source={images.WHITE_CHAT_ICON} style={styles.bubble} />
    </FloatingActionButton>
  );
}

const styles = StyleSheet.create({ bubble: { width: 32, height: 32 } });
