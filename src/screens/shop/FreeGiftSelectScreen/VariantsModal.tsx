/*
 * Shows the variations of one product and passes the pressed one straight to the caller, which
 * keeps the choice. The modal has no state and no visibility prop of its own: it is open for as
 * long as it is mounted, so the caller must unmount it in hideModal. The continue button and the
 * corner cross do the same thing, and neither takes back a shade that was picked.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Modal } from '@/components/Modal';
import { CornerCross } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { VariantSelector } from '@/components/VariantSelector';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import type { FreeProduct } from '@/data/requests/shop';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

const texts = strings.FREE_GIFT_SELECT_SCREEN;
const ids = testIds.VARIANTS_MODAL;

/**
 * Taken from the type of the product, so that the two can't drift apart.
 */
export type Variation = FreeProduct['variations'][number];

interface VariantsModalProps {
  item: FreeProduct;
  /**
   * The one choice of the whole screen, which may belong to another product than item.
   */
  selectedItemWithShade?: Variation;
  onPress: (variation: Variation) => void;
  hideModal: () => void;
}

/** The shades of a gift. Picking one leaves it open. */
export function VariantsModal({ item, selectedItemWithShade, onPress, hideModal }: VariantsModalProps) {
  // The text under the name asks for an option where the product is a TONELYX one, and for a shade
  // otherwise.
  return (
    <Modal label={item.name} modalVisible testID={ids.screen} containerStyle={styles.panel}>
      <View style={styles.header}>
        <Text type="H2" role="heading" textAlign="center">
          {item.name}
        </Text>
        <Text type="P2">
          {item.product_type === productTypes.TONELYX ? texts.chooseYourOption : texts.chooseYourShade}
        </Text>
      </View>
      <VariantSelector
        indicateOutOfStock
        isHorizontal={false}
        items={item.variations}
        selected={selectedItemWithShade}
        style={styles.shades}
        onPress={onPress}
      />
      <Button large title={strings.COMMON.continue} testID={ids.continueBtn} onPress={hideModal} />
      <CornerCross testID={ids.closeBtn} onPress={hideModal} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  panel: {
    minHeight: 330,
    gap: spacing['2xl'],
    padding: spacing.lg,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.uiColor1,
  },
  header: {
    alignItems: 'center',
    gap: spacing['4xs'],
    paddingTop: spacing['2xs'],
    paddingHorizontal: spacing['5xl'],
  },
  shades: { flexGrow: 1, flexShrink: 1 },
});
