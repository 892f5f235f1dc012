import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import type { MembershipPerk } from '@/data/records/storedSubscription';
import type { AnalyticsEvent } from '@/integrations/analytics';
import { analyticsEventTable, useAnalytics } from '@/integrations/analytics';
import { formatPriceDecimals } from '@/text/prices';

import { PerkFooter } from '../kit/PerkFooter';
import { openPerkLink } from '../kit/openPerkLink';

interface TressaryPerkProps {
  perk: MembershipPerk;
  /** What has to be spent for the next reward. */
  spendTarget: number;
  isFirstItem: boolean;
  showBalanceModal: () => void;
  showFreePerkModal: () => void;
}

const isEventKey = (event = ''): event is AnalyticsEvent => Object.hasOwn(analyticsEventTable, event);

export function TressaryPerk({
  perk,
  spendTarget,
  isFirstItem,
  showBalanceModal,
  showFreePerkModal,
}: TressaryPerkProps) {
  const { title, subtitle, cta, balance, usedPerkCta, footer } = perk;
  const { trackEvent } = useAnalytics();
  const spent = balance === null ? 0 : balance;

  const follow = () => {
    if (isEventKey(cta?.event)) trackEvent({ eventName: cta.event });
    if (cta?.showFreePerkModal) showFreePerkModal();
    else if (cta?.deepLink) openPerkLink(cta.deepLink);
  };

  return (
    <Card style={styles.card}>
      {usedPerkCta && (
        <Text type="P2_B" color={Colors.textColor4} style={styles.used}>
          {usedPerkCta.title}
        </Text>
      )}
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text type="P3_B_SLH">{title}</Text>
          <Text type="P2" color={Colors.textColor4}>
            {subtitle}
          </Text>
        </View>
        {cta && (
          <Button
            secondary={!isFirstItem}
            title={cta.title}
            hitSlop={spacing['4xs']}
            style={[styles.button, !isFirstItem && styles.furtherButton]}
            onPress={follow}
          />
        )}
        {spent !== undefined && spent >= 0 && (
          <TouchableOpacity
            role="button"
            hitSlop={spacing.sm}
            style={styles.balance}
            onPress={showBalanceModal}
          >
            <Text type="P3">
              <Text type="P3_B" color={Colors.ctaColor1}>
                {formatPriceDecimals(spent)}
              </Text>
              {`/$${spendTarget}`}
            </Text>
            <Image isLocalSvg source={svgIcons.INFO} style={styles.info} />
          </TouchableOpacity>
        )}
      </View>
      {footer && <PerkFooter {...footer} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  used: {
    alignSelf: 'flex-start',
    marginTop: spacing.lg,
    marginLeft: spacing.lg,
    marginBottom: -spacing['2xs'],
    paddingHorizontal: spacing['2xs'],
    paddingVertical: spacing['4xs'],
    borderRadius: 4,
    backgroundColor: Colors.uiColor4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.lg },
  texts: { flex: 1, gap: spacing['4xs'] },
  button: { minHeight: 36, alignSelf: 'center', paddingHorizontal: spacing.sm },
  furtherButton: { backgroundColor: Colors.uiColor12 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: spacing['4xs'] },
  info: { width: 11, height: 11, tintColor: Colors.ctaColor1 },
});
