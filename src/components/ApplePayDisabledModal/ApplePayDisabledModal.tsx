/*
 * Shows a card that explains a limit of Apple Pay and offers two ways on: another payment method,
 * or the website. The parent holds the visibility, and the card asks through a callback to be
 * closed. Choosing another method closes it as well, while opening the website leaves it up.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Link } from '@/components/Link';
import { ModalCard } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { useShowToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import { openUrl } from '@/platform/openUrl';
import { buildSettings } from '@/platform/settings';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

const texts = strings.APPLE_PAY_DISABLED_MODAL;
/**
 * WEBSITE_URL is the address that gets opened; WEB_URL serves only as the text of the link.
 */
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
    // A falsy result counts as a failed opening, and the toast tells the customer that the press
    // had no effect.
    if (!(await openUrl(WEBSITE_URL))) showToast({ message: strings.COMMON.error, type: toastTypes.ERROR });
  };

  // Hidden means that the card is not mounted at all, so it needs no flag for its visibility. The
  // check has to follow the toast hook, which must run on each render.
  if (!showModal) return null;
  return (
    <ModalCard label={texts.title} isEasilyClosed onClose={onCloseModal}>
      <Text type="H2" role="heading" textAlign="center" style={styles.title}>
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
            // The parent's handler goes first and the closing second. Neither is awaited, so a
            // handler that returns a promise does not delay the closing, but one that throws
            // prevents it.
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
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  // Below the cross.
  title: { marginTop: spacing['2xl'] },
  separator: { height: 1, backgroundColor: Colors.uiColor5 },
  link: { lineHeight: 24, textDecorationLine: 'underline' },
  buttons: { gap: spacing['2xs'] },
});
