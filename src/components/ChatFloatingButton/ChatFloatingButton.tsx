import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { images } from '@/assets/images';
import { FloatingActionButton } from '@/components/FloatingActionButton';
import { Image } from '@/components/Image';
import { testIds } from '@/components/testIds';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { useGladlyChat } from '@/integrations/chat';
import { useNavigationWithGuest } from '@/navigation/useNavigationWithGuest';
import { IS_IOS } from '@/text/constants';
import { strings } from '@/text/strings';

/** Opens the chat with customer care, where the back end has it switched on for this system. */
export function ChatFloatingButton() {
  const { isGladlyEnabledIOS, isGladlyEnabledAndroid } = useSelector(featureFlagsSelector);
  const openChat = useNavigationWithGuest(useGladlyChat().openChat);
  if (!(IS_IOS ? isGladlyEnabledIOS : isGladlyEnabledAndroid)) return null;
  return (
    <FloatingActionButton
      testID={testIds.CHAT_BUBBLE}
      accessibilityLabel={strings.FAB_CHAT.accessibilityLabel}
      accessibilityHint={strings.FAB_CHAT.accessibilityHint}
      onTap={openChat}
    >
      <Image accessible={false} source={images.WHITE_CHAT_ICON} style={styles.bubble} />
    </FloatingActionButton>
  );
}

const styles = StyleSheet.create({ bubble: { width: 32, height: 32 } });
