/*
 * Draws the top of the page: a gradient, a pale circle, a portrait and a greeting in two lines,
 * which glide in together from above. The words depend on the session and on a campaign's text,
 * the portrait on the pictures handed in and on how often the app has come back to the foreground.
 * All measures derive from one height fixed when the module loads, so the parts keep their
 * proportions on any screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { LinearGradient } from '@/components/LinearGradient';
import { Text } from '@/components/Text';
import { animDuration } from '@/components/animations';
import { AppColors, ColorAlpha, Colors, SCREEN_HEIGHT, SCREEN_WIDTH, spacing } from '@/components/tokens';
import { useIsSignedIn, userDataSelector } from '@/data/selectors/session';
import type { RootState } from '@/data/store/state';
import { useReturnToForeground } from '@/platform/foreground';
import { Entrance } from '@/platform/motion';
import { strings } from '@/text/strings';

import { useDYDashboardCustomization } from '../../useDYDashboardCustomization';

const texts = strings.DASHBOARD_WELCOME_HEADER;
const GROUND = [Colors.uiColor11, Colors.uiColor12, AppColors.pinkBg] as const;

/** The greeting beside a portrait: another one each time the customer returns to the app. */
export function DashboardWelcomeHeader({ heroImages }: { heroImages: ImageSource[] }) {
  const isSignedIn = useIsSignedIn();
  const { top } = useSafeAreaInsets();
  const firstName = useSelector((state: RootState) => userDataSelector(state).firstName);
  // A campaign's text is cut at its spaces, one word to a line: "Welcome back" fills both lines.
  // Without a campaign our own two words are used.
  const welcome = useDYDashboardCustomization()?.welcome.split(' ') ?? [texts.welcome, texts.back];
  // Guests get their own words whatever the campaign says. The default covers a text of one word,
  // which leaves the second line empty.
  const [firstLine, secondLine = ''] = !isSignedIn ? [texts.welcomeGuest, texts.backGuest] : welcome;

  // Kept in this component alone, so a new mount starts again with the first picture.
  const [returns, setReturns] = useState(0);
  useReturnToForeground(() => setReturns(returns + 1));
  // Goes round the list: with three pictures, returns 0, 1, 2, 3 show pictures 0, 1, 2, 0. For an
  // empty list the remainder is NaN, the lookup gives undefined and no portrait is drawn.
  const heroImage = heroImages[returns % heroImages.length];

  // Later children lie over earlier ones, so the words stay in front of the portrait. For
  // signed-in customers the text block begins below the status bar, which moves its centre down.
  // Both lines sit in one accessible heading, so a screen reader takes them as one.
  return (
    <Entrance fromY={-100} duration={animDuration.long} style={styles.header}>
      <LinearGradient
        colors={GROUND}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.halo} />
      {heroImage && <Image aria-hidden source={heroImage} resizeMode="contain" style={styles.portrait} />}
      <View style={[styles.texts, isSignedIn && { top: top + spacing.lg }]}>
        {isSignedIn && !!firstName && (
          <Text type="H2" color={Colors.ctaColor1} numberOfLines={1} style={styles.hello}>
            {strings.formatString(texts.hello, firstName)}
          </Text>
        )}
        <View accessible role="heading">
          {[firstLine, secondLine].map((line, index) => (
            <Text
              key={index}
              type="H1_KAPRA"
              color={Colors.brandColor1}
              numberOfLines={1}
              style={styles.line}
            >
              {line}
            </Text>
          ))}
        </View>
      </View>
    </Entrance>
  );
}

/** Lower than a square on a short screen, where the floating button would else lie on the first card's button. */
const HEIGHT = Math.min(SCREEN_WIDTH, SCREEN_HEIGHT - 350);
/** Everything here grows with the header, so that the words end beside the face on any phone. */
const share = (ofHeight: number) => Math.round(ofHeight * HEIGHT);

/**
 * On a screen of 390 by 844 the height is min(390, 494) = 390, which makes the portrait 328 wide
 * and the letters 53 high. At 375 by 667 it is min(375, 317) = 317. The portrait's box is taller
 * than the header and reaches past its right edge, and `overflow` cuts off what sticks out.
 */
const styles = StyleSheet.create({
  header: { height: HEIGHT, overflow: 'hidden' },
  halo: {
    position: 'absolute',
    top: share(0.13),
    right: share(-0.15),
    width: share(0.8),
    height: share(0.8),
    borderRadius: share(0.4),
    backgroundColor: `${Colors.uiColor1}${ColorAlpha[60]}`,
  },
  portrait: { position: 'absolute', right: share(-0.15), bottom: 0, width: share(0.84), height: share(1.05) },
  texts: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: spacing['2xl'],
    right: 0,
    justifyContent: 'center',
  },
  hello: { maxWidth: SCREEN_WIDTH - spacing['2xl'] - share(0.5), marginBottom: spacing['4xs'] },
  line: { fontSize: share(0.135), lineHeight: share(0.15) },
});
