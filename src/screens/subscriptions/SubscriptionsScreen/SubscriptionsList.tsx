import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { z } from 'zod';

import { MembershipUpsellBanners } from '@/components/MembershipUpsellBanners';
import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import type { StoredSubscriptions } from '@/data/records/storedSubscription';
import { MembershipUpsellBanner } from '@/data/records/subscription';
import { isLoyaltyInfoEnabled } from '@/data/selectors/subscriptionPredicates';
import { SubscriptionsSelectors, useDYChoice } from '@/integrations/personalisation';
import { strings } from '@/text/strings';

import { NoSubscriptions } from './NoSubscriptions';
import { RewardsProgress } from './RewardsProgress';
import { SubscriptionsListItem } from './SubscriptionsListItem';
import { rowsOf } from './rows';

const texts = strings.SUBSCRIPTION;

const DYSubscriptionsUpsellMembership = z.object({ bannersUrls: z.array(MembershipUpsellBanner) });

export function SubscriptionsList({ subscriptions }: { subscriptions: StoredSubscriptions }) {
  const { products, memberships, isEmpty } = rowsOf(subscriptions);
  const personalised = useDYChoice(SubscriptionsSelectors.UPSELL_MEMBERSHIP, DYSubscriptionsUpsellMembership);
  return (
    <View style={styles.list}>
      <Text type="H1" role="heading">
        {texts.title}
      </Text>
      {isLoyaltyInfoEnabled(subscriptions) && (
        <RewardsProgress loyalty={subscriptions.membershipDetails?.loyaltyDetails} />
      )}
      <View
        testID={texts.title}
        accessibilityLabel={texts.title}
        accessibilityHint={texts.title}
        style={styles.body}
      >
        {isEmpty && <NoSubscriptions />}
        {products.length > 0 && (
          <Section title={texts.atHomeSubscriptions}>
            {products.map((subscription) => (
              <SubscriptionsListItem key={subscription.id} subscription={subscription} />
            ))}
          </Section>
        )}
        <Section title={texts.memberships}>
          {memberships.map((row) => (
            <SubscriptionsListItem key={row.subscription.id} {...row} />
          ))}
          <MembershipUpsellBanners
            analyticsOrigin="Membership screen"
            personalised={personalised?.bannersUrls}
          />
        </Section>
      </View>
    </View>
  );
}

function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.section}>
      <Text type="H3" role="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: spacing['2xl'], paddingHorizontal: spacing.lg, gap: spacing['2xl'] },
  body: { gap: spacing['4xl'] },
  section: { gap: spacing.lg },
});
