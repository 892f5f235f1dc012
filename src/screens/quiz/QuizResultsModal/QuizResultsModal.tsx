import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { Loader } from '@/components/Loader';
import { ModalCard } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { getBestColorMatch } from '@/data/requests/session';
import { userDataSelector } from '@/data/selectors/session';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { go } from '@/navigation/go';
import { PDP_SCREEN } from '@/navigation/routes';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { SeeMyColorHeader } from './SeeMyColorHeader';

const texts = strings.QUIZ_RESULTS_MODAL;
const ids = testIds.QUIZ_RESULTS_MODAL;
const MATCH = getBestColorMatch();

/** The customer's best match, shown while it is mounted. When asking for it fails, the one known before stands in. */
export function QuizResultsModal({ onClose }: { onClose: () => void }) {
  const { status, retry } = useOwnRequest(MATCH);
  const isLoading = status === 'LOADING';
  const { code, name, desc, images, productType } = useSelector(userDataSelector).bestColorMatch ?? {};
  const isMissing = !isLoading && !code;
  const subtitle = productType === productTypes.COLOR_KIT ? texts.colorKitSubtitle : texts.glintlySubtitle;

  return (
    <ModalCard label={texts.title} isEasilyClosed closeLabel={strings.CLOSE} onClose={onClose}>
      <View style={styles.titles}>
        <Text type="H2" role="heading" textAlign="center">
          {texts.title}
        </Text>
        <Text textAlign="center">{isMissing ? strings.COMMON.error : subtitle}</Text>
      </View>
      {isMissing && (
        <Button large title={strings.FULL_SCREEN_PLACEHOLDER.retryBtn} style={styles.shop} onPress={retry} />
      )}
      {isLoading && <Loader text={texts.loadingText} style={styles.loader} />}
      {!isLoading && !!code && (
        <View
          accessibilityLabel={texts.viewAccessibilityLabel}
          accessibilityHint={texts.viewAccessibilityLabel}
        >
          <SeeMyColorHeader image={images?.standard} name={name} text={desc} />
          <Button
            large
            title={texts.shopNowButton}
            testID={ids.shopNowButton}
            accessibilityLabel={texts.shopNowButtonAccessibilityLabel}
            accessibilityHint={texts.shopNowButtonAccessibilityHint}
            style={styles.shop}
            onPress={() => {
              onClose();
              go(PDP_SCREEN, { code });
            }}
          />
          <Button
            secondary
            title={texts.maybeLater}
            testID={ids.maybeLater}
            accessibilityLabel={texts.maybeLaterAccessibilityLabel}
            accessibilityHint={texts.maybeLaterAccessibilityHint}
            style={styles.later}
            onPress={onClose}
          />
        </View>
      )}
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  titles: { gap: spacing['2xs'] },
  // As high as the match that takes its place.
  loader: { height: 330 },
  shop: { marginTop: spacing.lg },
  later: { alignSelf: 'center', marginTop: spacing['2xs'], marginBottom: -spacing['2xs'] },
});
