import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Link } from '@/components/Link';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { useShowToast } from '@/components/Toast';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { openUrl } from '@/platform/openUrl';
import { buildSettings } from '@/platform/settings';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

const texts = strings.APPLE_PAY_DISABLED_MODAL;
const { WEB_URL, WEBSITE_URL } = buildSettings;

interface ApplePayDisabledModalProps {
  showModal: boolean;
  /** Leads to another payment method. The notice closes afterwards. */
  onButtonPress: () => void;
  onCloseModal: () => void;
}

/** Only the website can change what is paid by Apple Pay. */
export function ApplePayDisabledModal({
  showModal,
  onButtonPress,
  onCloseModal,
}: ApplePayDisabledModalProps) {
  const { showToast } = useShowToast();
  const openWebsite = async () => {
    if (!(await openUrl(WEBSITE_URL))) showToast({ message: strings.COMMON.error, type: toastTypes.ERROR });
  };

  return (
    <Modal modalVisible={showModal} onCloseModal={onCloseModal} containerStyle={styles.box}>
      <TouchableOpacity
        role="button"
        accessibilityLabel={strings.COMMON.closeModal}
        hitSlop={spacing.lg}
        style={styles.close}
        onPress={onCloseModal}
      >
        <Image isLocalSvg source={svgIcons.CANCEL} style={styles.cross} />
      </TouchableOpacity>
      <Text type="H2" role="heading" textAlign="center">
        {texts.title}
      </Text>
      <Text color={Colors.textColor2} textAlign="center">
        {texts.notSupported}
      </Text>
      <View style={styles.separator} />
      <Text color={Colors.textColor2} textAlign="center">
        {texts.howToUpdate}
        <Link type="P1" url={WEBSITE_URL} text={WEB_URL} style={styles.link} />
      </Text>
      <View style={styles.buttons}>
        <Button
          large
          title={texts.replacePaymentMethod}
          accessibilityLabel={texts.replacePaymentMethod}
          accessibilityHint={texts.replacePaymentMethod}
          onPress={() => {
            onButtonPress();
            onCloseModal();
          }}
        />
        <Button
          large
          secondary
          noBorders
          title={texts.openInBrowser}
          accessibilityLabel={texts.openInBrowser}
          accessibilityHint={texts.openInBrowser}
          onPress={openWebsite}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  box: {
    marginVertical: 'auto',
    marginHorizontal: spacing.lg,
    padding: spacing['2xl'],
    gap: spacing.lg,
    alignItems: 'center',
    borderRadius: borderRadius.md,
    backgroundColor: Colors.uiColor1,
  },
  close: { alignSelf: 'flex-end' },
  cross: { width: 14, height: 14, tintColor: Colors.textColor1 },
  separator: { alignSelf: 'stretch', height: 1, backgroundColor: Colors.uiColor5 },
  link: { lineHeight: 24, textDecorationLine: 'underline' },
  buttons: { alignSelf: 'stretch', gap: spacing['2xs'] },
});
