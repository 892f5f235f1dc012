import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { TouchableOpacityProps } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import {
  borderRadius,
  ColorAlpha,
  Colors,
  containerStyles,
  SMALL_DEVICE,
  spacing,
} from '@/components/tokens';
import type { PerfectcorpProductMap } from '@/data/records/tryOn';
import { PerfectcorpCameraView } from '@/platform/tryOn/PerfectcorpCameraView';
import type { CameraHandle } from '@/platform/tryOn/types';
import { IS_IOS } from '@/text/constants';
import { strings } from '@/text/strings';

import { ComparisonDivider } from './ComparisonDivider';

interface TryHairColorCameraViewProps {
  /** Empty while no shade is selected. */
  selectedColorCode: string;
  perfectcorpProductMap: PerfectcorpProductMap | undefined;
  onFailure: () => void;
}

const texts = strings.TRY_HAIR_COLOR_SCREEN;

export function TryHairColorCameraView({
  selectedColorCode,
  perfectcorpProductMap,
  onFailure,
}: TryHairColorCameraViewProps) {
  const navigation = useNavigation();
  const camera = useRef<CameraHandle>(null);
  const [isComparing, setComparing] = useState(false);
  /** A stopped camera stays stopped, so each return to the screen gets a new one. None starts on a covered screen. */
  const [visit, setVisit] = useState(() => (navigation.isFocused() ? 1 : 0));
  const [isHairFound, setHairFound] = useState(true);
  const { guid, productGuid } = perfectcorpProductMap?.[selectedColorCode] ?? {};

  useEffect(() => navigation.addListener('blur', () => camera.current?.stopCamera()), [navigation]);
  useEffect(() => navigation.addListener('focus', () => setVisit((count) => count + 1)), [navigation]);
  useEffect(() => {
    if (guid) camera.current?.applyEffect({ guid, productGuid });
    else camera.current?.removeAllEffects();
  }, [guid, productGuid, visit]);

  return (
    <View style={styles.box}>
      {visit > 0 && (
        <PerfectcorpCameraView
          key={visit}
          ref={camera}
          isComparatorPaneVisible={isComparing}
          onFailure={onFailure}
          onLook={setHairFound}
        />
      )}
      {isComparing && <ComparisonDivider thickness="default" />}
      <View style={styles.notice}>
        <Text type="P2" color={Colors.uiColor1}>
          {guid && !isHairFound ? texts.noHair : texts.approximate}
        </Text>
      </View>
      <RoundButton
        icon={images.COMPARE}
        aria-label={texts.compare}
        style={styles.compare}
        onPress={() => setComparing(!isComparing)}
      />
      {selectedColorCode !== '' && (
        <RoundButton
          icon={images.CAMERA_OUTLINE}
          aria-label={texts.takePhoto}
          style={styles.photo}
          onPress={() => camera.current?.takePhoto()}
        />
      )}
    </View>
  );
}

const RoundButton = ({ icon, style, ...rest }: TouchableOpacityProps & { icon: ImageSource }) => (
  <TouchableOpacity role="button" style={[styles.button, style]} {...rest}>
    <Image source={icon} style={styles.icon} />
  </TouchableOpacity>
);

/** On an iPhone the picture's top lies behind the header. */
const HIDDEN_TOP = IS_IOS && !SMALL_DEVICE ? 100 : 0;

const styles = StyleSheet.create({
  box: {
    // All that the shades leave of the screen, so that she sees her hair while she taps them.
    flexGrow: 1,
    minHeight: 280 + HIDDEN_TOP,
    marginTop: -HIDDEN_TOP,
    zIndex: 1,
    alignItems: 'center',
    backgroundColor: Colors.brandColor3,
  },
  notice: {
    marginTop: HIDDEN_TOP + spacing['2xs'],
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing['4xs'],
    borderRadius: borderRadius.lg,
    backgroundColor: `${Colors.uiColor9}${ColorAlpha[60]}`,
  },
  button: {
    ...containerStyles.centerContainer,
    position: 'absolute',
    width: 70,
    height: 70,
    borderRadius: 35,
    borderWidth: 2,
    borderColor: Colors.uiColor1,
    backgroundColor: Colors.brandColor1,
  },
  compare: { right: spacing['2xs'], bottom: spacing.lg },
  photo: { bottom: -spacing.lg },
  icon: { width: 50, height: 50, tintColor: Colors.uiColor1 },
});
