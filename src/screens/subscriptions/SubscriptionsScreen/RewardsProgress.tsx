import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CreditsInfoModal } from '@/components/CreditsInfoModal';
import { LoyaltyInfo } from '@/components/LoyaltyInfo';
import { ProgressBar } from '@/components/ProgressBar';
import { Text } from '@/components/Text';
import { containerStyles, spacing } from '@/components/tokens';
import { getAllMembershipLoyaltyInfo } from '@/data/selectors/subscriptionPredicates';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

/** How far the next reward is, and what has been earned so far. */
export function RewardsProgress({ loyalty }: { loyalty: Parameters<typeof getAllMembershipLoyaltyInfo>[0] }) {
  const { creditReward, spendTarget, currentSpend, spendProgress, allTimeCredit, balanceCredit } =
    getAllMembershipLoyaltyInfo(loyalty);
  const [areRulesShown, setAreRulesShown] = useState(false);
  return (
    <View style={styles.container}>
      <View style={styles.progress}>
        <View style={containerStyles.rowWithSpaceBetween}>
          <Text type="P2">
            {strings.formatString(strings.SUBSCRIPTION.subtitle, creditReward, spendTarget)}
          </Text>
          <Text type="P2">{`${formatPrice(currentSpend)}/$${spendTarget}`}</Text>
        </View>
        <ProgressBar progress={spendProgress} />
      </View>
      <LoyaltyInfo
        allTimeCredit={allTimeCredit}
        balanceCredit={balanceCredit}
        setShowCreditsInfo={setAreRulesShown}
      />
      {areRulesShown && (
        <CreditsInfoModal
          creditReward={creditReward}
          spendTarget={spendTarget}
          hideInfoModal={() => setAreRulesShown(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ container: { gap: spacing.lg }, progress: { gap: spacing['2xs'] } });
