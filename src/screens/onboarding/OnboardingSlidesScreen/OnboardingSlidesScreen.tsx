/*
 * Leads a new user through four slides in a pager and lets them leave from any slide, as a guest
 * or to sign in. The outer component waits until the onboarding flag has been read, then draws the
 * slides or nothing. The inner one holds the page index, which the pager, the dots and the
 * tracking share. Both exits mark onboarding as done and move on through startAfresh.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Loader } from '@/components/Loader';
import { Pager } from '@/components/Pager';
import { testIds } from '@/components/testIds';
import { Colors, responsiveValueByHeight, spacing } from '@/components/tokens';
import { setGuestMode } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { startAfresh } from '@/navigation/go';
import { AUTHENTICATION_SCREEN, ScreenIds, TAB_NAVIGATOR } from '@/navigation/routes';
import { useOnboardingDone } from '@/screens/onboarding/useOnboardingDone';
import { strings } from '@/text/strings';

import { Slide } from './Slide';
import { useOnboardingImages } from './useOnboardingImages';

const texts = strings.ONBOARDING_SCREEN;
const ids = testIds.ONBOARDING_SCREEN;
const builtIn = images.ONBOARDING;

/**
 * The order here is the order on screen, and back-end pictures are matched by index too. Moving an
 * entry therefore changes which of those pictures it gets, while its event name and built-in
 * picture move with it.
 */
const SLIDES = [
  { ...texts.FIRST_SLIDE, testID: ids.slide1, picture: builtIn.firstSlideImage, event: 'ONBOARDING_1' },
  { ...texts.SECOND_SLIDE, testID: ids.slide2, picture: builtIn.secondSlideImage, event: 'ONBOARDING_2' },
  { ...texts.THIRD_SLIDE, testID: ids.slide3, picture: builtIn.thirdSlideImage, event: 'ONBOARDING_3' },
  { ...texts.FOURTH_SLIDE, testID: ids.slide4, picture: builtIn.fourthSlideImage, event: 'ONBOARDING_4' },
] as const;

const NAME = ScreenIds.ONBOARDING_SLIDES_SCREEN;

/** What a new installation opens on: four slides, then the tabs as a guest or sign-in. */
export function OnboardingSlidesScreen() {
  // Loading is tested first because the done flag is undefined until it has been read. Taken for
  // "not done", it would flash the slides at someone who has already seen them. Once the flag
  // turns true the slides drop out, and only the background is left for as long as the screen
  // stays mounted.
  const { isOnboardingDone, isOnboardingLoading } = useOnboardingDone();
  return (
    <SafeAreaView
      testID={NAME}
      accessibilityLabel={NAME}
      accessibilityHint={NAME}
      edges={['bottom']}
      style={[styles.screen, !isOnboardingLoading && styles.known]}
    >
      {isOnboardingLoading ? <Loader fullScreen /> : !isOnboardingDone && <Slides />}
    </SafeAreaView>
  );
}

/**
 * Mounted only once the flag is known, so the first page's event is not sent while the loader
 * shows.
 */
function Slides() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useAnalytics();
  const { setOnboardingDone } = useOnboardingDone();
  const { onboardingImages } = useOnboardingImages();
  const [page, setPage] = useState(0);

  // The effect event reads the current page and trackEvent without making the latter a dependency,
  // so a new trackEvent function alone sends nothing again. The effect also runs on mount: page 0
  // sends ONBOARDING_1, a swipe to page 1 sends ONBOARDING_2, and a swipe back sends ONBOARDING_1
  // once more.
  const trackPage = useEffectEvent(() => trackEvent({ eventName: SLIDES[page]!.event }));
  useEffect(() => trackPage(), [page]);

  // Guest mode is dispatched before the tabs open. Storing the flag is not awaited, so slow
  // storage doesn't hold up the navigation, and a failed write is caught inside setOnboardingDone.
  const getStarted = () => {
    dispatch(setGuestMode());
    setOnboardingDone();
    startAfresh(TAB_NAVIGATOR);
  };
  const signIn = () => {
    setOnboardingDone();
    startAfresh(AUTHENTICATION_SCREEN);
  };

  return (
    <>
      <Pager
        pageCount={SLIDES.length}
        index={page}
        onIndexChange={setPage}
        renderPage={(index) => {
          // The picture and the event are taken out because Slide has no such props; the texts and
          // the test ID go through. If the back end sends two pictures, slides 0 and 1 show them,
          // while 2 and 3 find no entry and keep the built-in ones.
          const { picture, event, ...slide } = SLIDES[index]!;
          return <Slide {...slide} slideImage={onboardingImages[index] ?? picture} />;
        }}
        style={styles.pages}
      />
      <View style={styles.footer}>
        <View testID={ids.slidePagination} style={styles.dots}>
          {SLIDES.map(({ testID }, index) => (
            <View key={testID} style={[styles.dot, index !== page && styles.otherDot]} />
          ))}
        </View>
        <View style={styles.buttons}>
          <Button
            large
            secondary
            title={texts.getStarted}
            accessibilityLabel={texts.getStartedAccessibilityLabel}
            accessibilityHint={texts.getStartedAccessibilityHint}
            testID={ids.getStartedButton}
            style={styles.button}
            onPress={getStarted}
          />
          <Button
            large
            title={texts.signInButton}
            accessibilityLabel={texts.signInAccessibilityLabel}
            accessibilityHint={texts.signInAccessibilityHint}
            testID={ids.signInButton}
            style={styles.button}
            onPress={signIn}
          />
        </View>
      </View>
    </>
  );
}

/**
 * Two buttons of 48% with the space between them leave a gap of 4%.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  known: { backgroundColor: Colors.uiColor1 },
  pages: { flex: 1 },
  footer: {
    paddingVertical: spacing.sm,
    paddingHorizontal: responsiveValueByHeight({ sm: spacing.lg, md: spacing['2xl'], lg: spacing['2xl'] }),
  },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginBottom: spacing.xl },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.brandColor1 },
  otherDot: { opacity: 0.2 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%', paddingVertical: 0 },
});
