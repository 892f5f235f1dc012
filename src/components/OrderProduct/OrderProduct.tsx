import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { QuantitySelector } from '@/components/QuantitySelector';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { PRODUCT_CODES } from '@/text/constants';
import { isForSale } from '@/text/forSale';
import { isItemMembership } from '@/text/membershipProducts';
import { INVENTORY_STATUS } from '@/text/productConstants';
import { strings } from '@/text/strings';

import { DoorDashEligibility } from './DoorDashEligibility';
import { linePriceText } from './lineTexts';

const texts = strings.SUBSCRIPTION;

/** Names a line to the caller. */
export interface LineIdentity {
  productId: number;
  attachedToSubscription: boolean;
  index?: number;
}

export interface OrderProductProps {
  prodId: number;
  code?: string;
  name?: string;
  /** Under the name. */
  note?: string;
  product_type?: string;
  product_type_display_name?: string;
  smallImageSize?: string | null;
  inventoryStatus?: string | null;
  qty?: number;
  /** Of the whole line. */
  finalPrice?: number;
  priceRecurrency?: string;
  /** Weeks between deliveries, 0 for once. */
  frequency?: number;
  /** Added to a shipment: it can always be taken off again. */
  isAttachment?: boolean;
  attachedToSubscription?: boolean;
  colorEditable?: boolean;
  doorDashEligible?: boolean;
  /** From Pro to PRO+: the price is due once. */
  isUpgrading?: boolean;
  index?: number;
  isLast?: boolean;
  hideFrequency?: boolean;
  hideDoordashEligibility?: boolean;
  showFrequencyRemoveLine?: boolean;
  showChangeColor?: boolean;
  showRemove?: boolean;
  fixedQuantity?: boolean;
  resetToDefaultValue?: boolean;
  removeComponent?: () => ReactNode;
  handleGoToPDPScreen?: (code?: string, productType?: string) => void;
  handleChangeColor?: () => void;
  onChangeQuantity?: (change: LineIdentity & { qty: number }) => void;
  testID?: string;
}

/** One product of a bag, an order or a shipment. */
export function OrderProduct({
  prodId,
  code,
  name = '',
  note,
  product_type: type,
  product_type_display_name: typeName = '',
  smallImageSize,
  inventoryStatus,
  qty,
  finalPrice,
  priceRecurrency,
  frequency = 0,
  isAttachment = false,
  attachedToSubscription = false,
  colorEditable = false,
  doorDashEligible = false,
  isUpgrading = false,
  index,
  isLast = false,
  hideFrequency = false,
  hideDoordashEligibility = false,
  showFrequencyRemoveLine = true,
  showChangeColor = true,
  showRemove = false,
  fixedQuantity = false,
  resetToDefaultValue = false,
  removeComponent,
  handleGoToPDPScreen,
  handleChangeColor,
  onChangeQuantity,
  testID,
}: OrderProductProps) {
  const isFree = finalPrice === 0;
  const isMembership = isItemMembership(code, type);
  const hasPage =
    !isMembership && isForSale({ code, type }) && inventoryStatus !== INVENTORY_STATUS.discontinued;
  const isUpgrade = isUpgrading && code === PRODUCT_CODES.PLENIVO_PRO_PLUS;
  // Of a recurring product the tag says so.
  const recurrence = !isUpgrade && (isMembership || !(frequency > 0)) ? priceRecurrency : undefined;
  const canChangeColor = !hideFrequency && !isAttachment && showChangeColor && colorEditable;
  const label = strings.formatString(texts.orderProductAccessibilityLabel, name, typeName);

  return (
    <View
      testID={testID}
      role="group"
      accessibilityLabel={label}
      accessibilityHint={label}
      style={[styles.container, !isLast && styles.separated]}
    >
      <TouchableOpacity
        role="button"
        accessibilityLabel={strings.formatString(strings.PRODUCTS_PREVIEW.accessibilityLabel, name)}
        accessibilityHint={strings.formatString(strings.PRODUCTS_PREVIEW.accessibilityHint, name)}
        disabled={!hasPage}
        onPress={() => handleGoToPDPScreen?.(code, type)}
      >
        <Image
          source={smallImageSize ? { uri: smallImageSize } : images.ITEM_PLACEHOLDER}
          defaultSource={images.ITEM_PLACEHOLDER}
          resizeMode="contain"
          style={styles.picture}
        />
      </TouchableOpacity>

      <View style={styles.facts}>
        <View style={styles.line}>
          <View>
            {!hideFrequency && !isMembership && (
              <Text type="P2" color={Colors.brandColor2} style={styles.tag}>
                {frequency > 0 ? texts.recurringFrequency : texts.oneTimeFrequency}
              </Text>
            )}
          </View>
          {isAttachment && removeComponent?.()}
        </View>
        <View style={[styles.line, showFrequencyRemoveLine && !isMembership && styles.belowTag]}>
          <Text type="H3" style={styles.type}>
            {typeName}
          </Text>
          {showRemove && !isFree && removeComponent?.()}
        </View>
        <Text type="P1_SLH" style={styles.name}>
          {name}
          {!!note && <Text type="P2_SLH" color={Colors.textColor4}>{`\n${note}`}</Text>}
        </Text>
        <View style={[styles.line, styles.amounts]}>
          <View>
            {!isFree && !isMembership && (
              <QuantitySelector
                disabled={fixedQuantity}
                defaultValue={qty}
                resetToDefaultValue={resetToDefaultValue}
                onChange={(chosen) =>
                  onChangeQuantity?.({ productId: prodId, attachedToSubscription, qty: chosen, index })
                }
              />
            )}
          </View>
          <Text type="H2">{linePriceText(finalPrice, recurrence)}</Text>
        </View>
        {canChangeColor && handleChangeColor && (
          <Button
            inverseStyle
            title={texts.changeColorLabel}
            onPress={handleChangeColor}
            style={styles.changeColor}
          />
        )}
        {!hideDoordashEligibility && <DoorDashEligibility isEligible={doorDashEligible} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.lg, paddingVertical: spacing.lg },
  separated: { borderBottomWidth: 1, borderColor: Colors.uiColor5 },
  picture: { width: 88, height: 88, borderRadius: borderRadius.sm },
  facts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing['2xs'] },
  tag: {
    borderWidth: 1,
    borderColor: Colors.brandColor2,
    borderRadius: borderRadius.md,
    paddingHorizontal: spacing['2xs'],
    paddingVertical: spacing['5xs'],
  },
  belowTag: { marginTop: spacing.xs },
  type: { flex: 1, textTransform: 'uppercase' },
  name: { marginTop: spacing['4xs'] },
  amounts: { minHeight: 44 },
  changeColor: { marginTop: 0, marginBottom: spacing.sm, alignSelf: 'stretch' },
});
