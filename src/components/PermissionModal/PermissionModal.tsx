import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { HeaderButton } from '@/components/Header';
import { Image } from '@/components/Image';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { borderRadius, Colors, responsiveValue, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import type { PermissionType } from '@/platform/permissions';
import { askForPermission } from '@/platform/permissions';
import { strings } from '@/text/strings';

import type { GeolocationIntent } from './explanations';
import { explanationOf } from './explanations';

interface PermissionModalProps {
  type: PermissionType;
  intent?: GeolocationIntent;
  onClosed: (isGranted: boolean) => void;
}

/** Says why the app wants a permission. There is one way on, whatever is pressed: the system's own question. */
export function PermissionModal({ type, intent, onClosed }: PermissionModalProps) {
  const { trackEvent } = useAnalytics();
  const [isAsking, setIsAsking] = useState(false);
  const { title, bodyText, image } = explanationOf(type, intent);

  const accept = async () => {
    if (isAsking) return;
    setIsAsking(true);
    const isGranted = await askForPermission(type).catch(() => undefined);
    // The system didn't answer: the next press asks again.
    if (isGranted === undefined) return setIsAsking(false);
    if (isGranted && type === 'PUSH_NOTIFICATIONS') trackEvent({ eventName: 'PUSH_OPT_IN' });
    onClosed(isGranted);
  };

  const { continue: label, continueAccessibilityLabel, continueAccessibilityHint } = strings.OPT_MODAL;
  return (
    <Modal label={title} modalVisible onCloseModal={accept} containerStyle={styles.panel}>
      <HeaderButton
        image={images.ICON_CLOSE}
        imageStyle={styles.cross}
        style={styles.close}
        accessibilityLabel={continueAccessibilityLabel}
        accessibilityHint={continueAccessibilityHint}
        onPress={accept}
      />
      <Image source={image} style={styles.picture} />
      <Text type="H2" allowFontScaling={false} style={styles.title}>
        {title}
      </Text>
      <Text type="P1_SLH" allowFontScaling={false} style={styles.body}>
        {bodyText}
      </Text>
      <Button
        large
        title={label}
        accessibilityLabel={continueAccessibilityLabel}
        accessibilityHint={continueAccessibilityHint}
        testID={testIds.OPT_MODAL.continueButton}
        style={styles.button}
        onPress={accept}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  panel: {
    minHeight: responsiveValue({ sm: '80%', md: '50%', lg: '50%' }),
    alignItems: 'center',
    padding: spacing['2xl'],
    paddingTop: spacing['5xl'],
    borderTopLeftRadius: borderRadius.sm,
    borderTopRightRadius: borderRadius.sm,
    backgroundColor: Colors.uiColor1,
  },
  close: {
    position: 'absolute',
    top: spacing['2xs'],
    right: spacing['2xs'],
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  },
  cross: { width: 16, height: 16 },
  picture: {
    width: 196,
    height: 120,
    marginTop: 'auto',
    marginBottom: spacing['2xl'],
    borderRadius: borderRadius.sm,
    resizeMode: 'contain',
  },
  title: { textTransform: 'uppercase', textAlign: 'center' },
  body: { marginTop: spacing['2xs'], marginBottom: spacing['2xl'], textAlign: 'center' },
  button: { marginTop: 'auto' },
});
