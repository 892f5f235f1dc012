/*
 * Asks the customer to confirm going on, in a modal card with a map picture, a title and a text.
 * It keeps no state: the parent decides when it is shown, runs the work behind the continue button
 * and reports its progress through isLoading.
 */
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { ModalCard } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.PLENIVO_PRO_PLUS_SUBSCRIPTION.MODAL;

interface DistanceModalProps {
  /**
   * Reaches only the continue button; closing and going back are not tied to it.
   */
  isLoading: boolean;
  onContinue: () => void;
  /**
   * Called both by the card's own close control and by the back button, so it cannot tell the two
   * apart.
   */
  onClose: () => void;
}

export const DistanceModal = ({ isLoading, onContinue, onClose }: DistanceModalProps) => (
  <ModalCard
    label={texts.title}
    closeLabel={texts.notNowAccessibilityLabel}
    closeHint={texts.notNowAccessibilityHint}
    onClose={onClose}
  >
    <Image source={images.PRO_PLUS_ICONS.MAP} resizeMode="contain" style={styles.map} />
    <Text type="H2" role="heading" textAlign="center" allowFontScaling={false}>
      {texts.title}
    </Text>
    <Text textAlign="center" allowFontScaling={false}>
      {texts.text}
    </Text>
    <View>
      <Button large title={texts.CONTINUE} loading={isLoading} onPress={onContinue} />
      <Button large secondary noBorders title={strings.BACK} onPress={onClose} />
    </View>
  </ModalCard>
);

const styles = StyleSheet.create({
  map: { alignSelf: 'center', width: 180, height: 110, marginTop: spacing['2xl'] },
});
