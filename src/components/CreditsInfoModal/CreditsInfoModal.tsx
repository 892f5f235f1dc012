import { StyleSheet, View } from 'react-native';

import { InfoModal } from '@/components/InfoModal';
import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import { useViewEvent } from '@/navigation/useViewEvent';
import { strings } from '@/text/strings';

const { creditsInfoTitle, creditsInfo } = strings.SUBSCRIPTION;

interface CreditsInfoModalProps {
  /** What is earned for each `spendTarget` spent. */
  creditReward?: number;
  spendTarget?: number;
  hideInfoModal: () => void;
}

/** The rules of the rewards programme, shown while it is mounted. */
export function CreditsInfoModal({
  creditReward = 0,
  spendTarget = 0,
  hideInfoModal,
}: CreditsInfoModalProps) {
  useViewEvent('MEMBERSHIP_SCREEN_REWARDS_MODAL_OPENED');

  const rules = [
    strings.formatString(creditsInfo.earnCredits, creditReward, spendTarget),
    creditsInfo.membershipRenewal,
    strings.formatString(creditsInfo.spendAndEarn, spendTarget, creditReward),
    creditsInfo.expiration,
    creditsInfo.otherRewards,
    creditsInfo.lifetimeRewards,
  ];
  return (
    <InfoModal title={creditsInfoTitle} onClose={hideInfoModal}>
      {rules.map((rule) => (
        <View key={rule} style={styles.row}>
          <Text aria-hidden>•</Text>
          <Text style={styles.rule}>{rule}</Text>
        </View>
      ))}
    </InfoModal>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing['2xs'] },
  rule: { flex: 1 },
});
