/*
 * Renders a modal card that offers a lower tier with its price and terms when `onDowngrade` is
 * passed, and otherwise shows only the perks and, for "cancel", the button to go on. The offer is
 * read from `downgradeData`, with Pro's wording filling each gap, so a caller may leave it out.
 * The component keeps no state: the parent mounts it and takes it down through `onHideInfoModal`.
 * The switch button calls `onDowngrade` and nothing else, so the parent has to close or replace
 * the modal itself.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { ModalCard } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import type { StoredSubscription } from '@/data/records/storedSubscription';
import { strings } from '@/text/strings';

import { PerksBox } from '../kit/PerksBox';
import { TierIcon } from '../kit/TierIcon';

import { TermsLine } from './TermsLine';

const texts = strings.CHANGE_MEMBERSHIP;
/**
 * Used when the price is null or undefined. A price of 0 is kept, because the fallback is made
 * with `??`.
 */
const USUAL_PRO_PRICE = 45;

interface ChangeMembershipModalProps {
  /** "cancel" adds the button that goes on to cancel. */
  actionType: 'cancel' | 'downgrade';
  /** The tier to switch to; what isn't said is as for Pro. */
  downgradeData?: StoredSubscription['downgradeData'];
  /**
   * Disables the switch button, while the cancel button stays usable.
   */
  isDowngradeLoading?: boolean;
  /** Without it no switch is offered: the perks are those that the member would lose. */
  onDowngrade?: () => void;
  onCancel: () => void;
  onHideInfoModal: () => void;
}

/** Stands between a member and cancelling, with a lower tier in its place. */
export function ChangeMembershipModal({
  actionType,
  downgradeData,
  isDowngradeLoading = false,
  onDowngrade,
  onCancel,
  onHideInfoModal,
}: ChangeMembershipModalProps) {
  const { subName, subType, price, perks, modalTitle, modalSubtitle } = downgradeData ?? {};
  // With `||` an empty title or name falls back to the app's text as well, not just a missing one.
  const offer = modalTitle || texts.title;
  const tier = subName || strings.UPGRADE_CARD.pro;
  // Decides both the icon and the billing wording: Plus gets the yearly subtitle, while another
  // type, or none, gets the monthly one.
  const isPlus = subType === 'plenivo-plus';
  const { title, subtitleYearly, subtitleMonthly } = texts.switchButton;
  // In the details views `onCancel` tracks and navigates but leaves their state alone, so the
  // second call is what takes the modal down.
  const cancel = () => {
    onCancel();
    onHideInfoModal();
  };

  return (
    <ModalCard
      label={onDowngrade ? offer : texts.cancelButton}
      testID={testIds.SUBSCRIPTION.changeMembershipModal}
      onClose={onHideInfoModal}
    >
      <TierIcon icon={isPlus ? svgIcons.PLENIVO_PLUS : svgIcons.PRO} size={60} />
      {onDowngrade && (
        <>
          <Text type="H2" role="heading" textAlign="center">
            {offer}
          </Text>
          <Text type="P2" color={Colors.textColor4} textAlign="center">
            {modalSubtitle || texts.message}
          </Text>
        </>
      )}
      <PerksBox subName={subName} perks={perks} />
      <View style={styles.buttons}>
        {onDowngrade && (
          <Button
            large
            title={strings.formatString(title, tier)}
            subTitle={strings.formatString(
              isPlus ? subtitleYearly : subtitleMonthly,
              price ?? USUAL_PRO_PRICE,
            )}
            disabled={isDowngradeLoading}
            onPress={onDowngrade}
          />
        )}
        {actionType === 'cancel' && (
          <Button large inverseStyle title={texts.cancelButton} style={styles.cancel} onPress={cancel} />
        )}
      </View>
      {onDowngrade && <TermsLine lead={strings.formatString(texts.disclaimer, tier)} terms={texts.terms} />}
    </ModalCard>
  );
}

const styles = StyleSheet.create({ buttons: { gap: spacing['2xs'] }, cancel: { marginTop: 0 } });
