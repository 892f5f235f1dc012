import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import type { VideoPlayerHandle } from '@/components/VQVideoPlayer';
import { VQVideoPlayer } from '@/components/VQVideoPlayer';
import { Colors, SCREEN_WIDTH, spacing } from '@/components/tokens';
import { LoopingVideo } from '@/platform/loopingVideo';
import { wholeAddress } from '@/platform/wholeAddress';
import { URL_BRV_TUTORIAL_VIDEO, URL_BRV_TUTORIAL_VIDEO_SMALL } from '@/text/productConstants';
import { strings } from '@/text/strings';

const texts = strings.PDP_SCREEN.brevane;
const { watchFullTutorial } = strings.PDP_SCREEN.CTAs;
const { PDP } = images;
const FEATURES = [
  { icon: PDP.GRAY_COVERAGE, text: texts.coverage },
  { icon: PDP.TEN_MIN, text: texts.tenMin },
  { icon: PDP.LAST_3_WEEK, text: texts.extend3Weeks },
  { icon: PDP.AMMONIA_FREE, text: texts.ammoniaFree },
  { icon: PDP.CRUELTY_FREE, text: texts.crueltyFree },
];

/** What the root touch-up does, how it is applied, and what is in its box. */
export function InfoBrevane() {
  const player = useRef<VideoPlayerHandle>(null);
  return (
    <>
      <View style={styles.features}>
        <View style={styles.side}>
          <Image source={PDP.THUMB_LEFT} style={styles.sidePicture} />
        </View>
        <View style={styles.featureList}>
          {FEATURES.map(({ icon, text }) => (
            <View key={text} style={styles.feature}>
              <Image source={icon} style={styles.icon} />
              <Text style={styles.featureText}>{text}</Text>
            </View>
          ))}
        </View>
      </View>

      <View style={styles.tutorial}>
        <Text type="H3_KAPRA" role="heading" color={Colors.ctaColor1} textAlign="center">
          {texts.title10Min}
        </Text>
        <LoopingVideo
          url={wholeAddress(URL_BRV_TUTORIAL_VIDEO_SMALL)}
          poster={PDP.THUMB_TUTORIAL}
          height={180}
        />
        <View style={styles.steps}>
          {texts.steps.map((step, index) => (
            <Text key={step}>
              <Text type="P1_B">{strings.formatString(texts.step, index + 1)}:</Text> {step}
            </Text>
          ))}
        </View>
        <Button
          large
          secondary
          title={watchFullTutorial.title}
          accessibilityHint={watchFullTutorial.hint}
          onPress={() => player.current?.show()}
        />
      </View>

      <View style={styles.kit}>
        <Text type="P1_B" textAlign="center">
          {texts.title.everythingNeed}
        </Text>
        <Text type="H2_KAPRA" color={Colors.ctaColor1}>
          {texts.title.brevane}
        </Text>
        <Text textAlign="center">{texts.title.boxContent}</Text>
        <Image source={PDP.BRV_KIT} resizeMode="contain" style={styles.kitPicture} />
      </View>
      <VQVideoPlayer ref={player} url={URL_BRV_TUTORIAL_VIDEO} />
    </>
  );
}

const KIT_WIDTH = SCREEN_WIDTH - 48;
const styles = StyleSheet.create({
  features: {
    flexDirection: 'row',
    marginTop: spacing.lg,
    paddingVertical: spacing['2xl'],
    backgroundColor: Colors.uiColor11,
  },
  side: { flex: 2 },
  sidePicture: { position: 'absolute', width: '100%', height: '100%' },
  featureList: { flex: 5 },
  feature: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing['3xs'],
    paddingHorizontal: spacing.lg,
  },
  icon: { width: 36, height: 36 },
  featureText: { flex: 1, lineHeight: 18 },
  tutorial: { gap: spacing.xl, paddingVertical: spacing['4xl'], paddingHorizontal: spacing.lg },
  steps: { gap: spacing['4xs'] },
  kit: {
    alignItems: 'center',
    paddingTop: spacing['4xl'],
    paddingBottom: 60,
    paddingHorizontal: spacing['2xl'],
    backgroundColor: Colors.uiColor11,
  },
  kitPicture: { width: KIT_WIDTH, height: KIT_WIDTH * (240 / 327), marginTop: spacing.lg },
});
