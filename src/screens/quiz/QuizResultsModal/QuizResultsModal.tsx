import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Loader } from '@/components/Loader';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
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
  const isLoading = useOwnRequest(MATCH).status === 'LOADING';
  const { code, name, desc, images, productType } = useSelector(userDataSelector).bestColorMatch ?? {};

  return (
    <Modal modalVisible onCloseModal={onClose} containerStyle={styles.card}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.titles}>
          <Text type="H2" role="heading" textAlign="center">
            {texts.title}
          </Text>
          <Text textAlign="center">
            {productType === productTypes.COLOR_KIT ? texts.colorKitSubtitle : texts.glintlySubtitle}
          </Text>
        </View>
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
      </ScrollView>
      <TouchableOpacity
        role="button"
        accessibilityLabel={strings.CLOSE}
        hitSlop={spacing.lg}
        style={styles.close}
        onPress={onClose}
      >
        <Image isLocalSvg source={svgIcons.CANCEL} style={styles.cross} />
      </TouchableOpacity>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: {
    marginVertical: 'auto',
    marginHorizontal: spacing.lg,
    borderRadius: 8,
    backgroundColor: Colors.uiColor1,
  },
  content: { padding: spacing['2xl'], paddingBottom: spacing.lg, gap: spacing.lg },
  titles: { gap: spacing['2xs'] },
  // As high as the match that takes its place.
  loader: { height: 330 },
  shop: { marginTop: spacing.lg },
  later: { alignSelf: 'center', marginTop: spacing['2xs'] },
  close: { position: 'absolute', top: spacing.lg, right: spacing.lg },
  cross: { width: 14, height: 14, tintColor: Colors.textColor1 },
});
