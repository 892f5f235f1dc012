/*
 * Draws a home-screen section with a cover picture and a button that opens the hair colour try-on.
 * A press first navigates with a fixed product code and then reports the event. The component
 * holds no state and takes no props, so it looks the same for each customer.
 */
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { ScreenSection } from '@/components/ScreenSection';
import { spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { strings } from '@/text/strings';

const texts = strings.VIRTUAL_TRY_ON_VIEW;
/** The shade that others are compared with, whatever the customer's own. */
const ORIGINAL_PRODUCT_CODE = '9NGV';

export function VirtualTryOnSectionView() {
  const { trackEvent } = useAnalytics();
  return (
    <ScreenSection title={texts.title} subtitle={texts.subtitle}>
      <Card style={styles.card}>
        <Image source={images.VIRTUAL_TRY_ON.cover} resizeMode="cover" style={styles.cover} />
        <Button
          large
          title={texts.goToTryOnButton}
          style={styles.button}
          onPress={() => {
            // The customer's own shade plays no part here: the screen gets 9NGV as the one to
            // compare with.
            go('TryHairColorScreen', { originalProductCode: ORIGINAL_PRODUCT_CODE });
            trackEvent({ eventName: 'VIRTUAL_TRY_ON_SECTION_GO_TO_TRY_ON_BUTTON' });
          }}
        />
      </Card>
    </ScreenSection>
  );
}

/**
 * The card has no padding, so the cover reaches its edges, and the hidden overflow clips the
 * picture to the card's shape.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  cover: { width: '100%', height: 200 },
  // Half over the cover, where it leaves the face free.
  button: { margin: spacing.lg, marginTop: -spacing.lg },
});
