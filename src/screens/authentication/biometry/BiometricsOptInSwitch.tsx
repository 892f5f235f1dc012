import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { openAppSettings } from '@/platform/appSettings';
import { BiometryCredentialsStorage } from '@/platform/biometryCredentialsStorage';
import { IS_ANDROID, IS_IOS } from '@/text/constants';
import { strings } from '@/text/strings';

import { useAvailableBiometry } from './useBiometry';

const { faceID, touchID, face, fingerprint } = strings.BIOMETRY;

/** How each system calls and draws what it recognises its owner by. */
const PRESENTATIONS = IS_IOS
  ? {
      face: { icon: svgIcons.FACE_ID, name: faceID },
      fingerprint: { icon: svgIcons.TOUCH_ID, name: touchID },
    }
  : {
      face: { icon: svgIcons.FACE_ANDROID, name: face },
      fingerprint: { icon: svgIcons.FINGERPRINT_ANDROID, name: fingerprint },
    };

/** Whether the device may keep the password. Hidden where it recognises nobody. */
export function BiometricsOptInSwitch({ onOptInChange }: { onOptInChange: (isOn: boolean) => void }) {
  const { biometry } = useAvailableBiometry();
  const [isOn, setOn] = useState(false);
  const isAsking = useRef(false);

  const report = useEffectEvent(onOptInChange);
  useEffect(() => report(isOn), [isOn]);

  useEffect(() => {
    BiometryCredentialsStorage.checkBiometryPermission().then(
      (status) => setOn(status === 'granted'),
      () => {},
    );
  }, []);

  const ask = async (wanted: boolean) => {
    if (IS_ANDROID) return setOn(wanted);
    if (isAsking.current) return;
    isAsking.current = true;
    const status = await BiometryCredentialsStorage.askBiometryPermission().catch(() => 'denied');
    setOn(status === 'granted');
    // Only the system's settings take the permission back.
    if (status === 'granted' && !wanted) openAppSettings();
    isAsking.current = false;
  };

  if (!biometry) return null;
  const { icon, name } = PRESENTATIONS[biometry];
  const title = strings.formatString(strings.BIOMETRICS_OPT_IN_SWITCH.title, name);
  return (
    <View style={styles.row}>
      <Image isLocalSvg source={icon} style={styles.icon} />
      <Text type="P3" style={styles.title}>
        {title}
      </Text>
      <Switch isOn={isOn} onChange={ask} accessibilityLabel={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  icon: { width: 24, height: 24, tintColor: Colors.uiColor9 },
  title: { flex: 1 },
});
