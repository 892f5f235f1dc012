import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader } from '@/components/Loader';
import { Modal } from '@/components/Modal';
import { CornerCross } from '@/components/ModalCard';
import { useOutcomeToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import { useLoyaltyInfo, useNextShipmentProductSubscription } from '@/data/queries/subscriptions';
import { setUseCreditsForRefillCart } from '@/data/requests/subscription';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { SUBSCRIPTION_SCREEN, SUBSCRIPTIONS_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { ApplyRewardsConfirmation, ApplyRewardsSuccess } from './rewardsViews';

/** Offers to pay the next shipment from the rewards balance. Open while it is drawn, so each opening starts with the question. */
export function RewardsBalanceModal({ onClose }: { onClose: () => void }) {
  const { productSubscription, isLoading } = useNextShipmentProductSubscription({ isModalVisible: true });
  const { loyaltyInfo } = useLoyaltyInfo({ shouldFetchData: true });
  const { run, isRunning, outcome } = useAction(setUseCreditsForRefillCart);
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const { bottom } = useSafeAreaInsets();

  const applyRewardsBalance = async () => {
    if (!productSubscription) return;
    const isApplied = report(await run({ subscriptionId: productSubscription.id, useCredits: true }));
    if (isApplied) trackEvent({ eventName: 'REWARDS_BALANCE_MODAL_CONFIRM_BTN' });
  };
  const openSubscription = () => {
    onClose();
    go(SUBSCRIPTIONS_SCREEN);
    go(SUBSCRIPTION_SCREEN, { subscriptionId: productSubscription?.id });
  };

  const balance = loyaltyInfo?.balanceCredit ?? 0;
  const title = strings.formatString(strings.REWARDS_BALANCE_MODAL.title, balance.toFixed(2));
  return (
    <Modal
      label={title}
      modalVisible
      isCard
      containerStyle={[styles.card, { marginBottom: bottom + spacing.lg }]}
    >
      {outcome?.status === 'SUCCESS' ? (
        <ApplyRewardsSuccess
          nextShipmentDate={productSubscription?.next}
          onConfirmTap={onClose}
          onLinkTap={openSubscription}
        />
      ) : isLoading ? (
        <Loader fullScreen />
      ) : (
        <ApplyRewardsConfirmation
          title={title}
          loading={isRunning}
          onConfirmTap={applyRewardsBalance}
          onCancelTap={onClose}
        />
      )}
      <CornerCross onPress={onClose} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 300,
    margin: spacing.lg,
    padding: spacing.xl,
    paddingTop: spacing['6xl'],
    borderRadius: 8,
    backgroundColor: Colors.uiColor1,
  },
});
