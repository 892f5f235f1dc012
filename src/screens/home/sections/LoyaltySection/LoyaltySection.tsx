import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, responsiveValue, spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';
import { useCustomer } from '@/data/session/useCustomer';
import type { AnalyticsEvent } from '@/integrations/analytics';
import { useAnalytics } from '@/integrations/analytics';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

import { ProgressRing } from './ProgressRing';
import { TextWithCurrency } from './TextWithCurrency';
import { progressOf } from './loyalty';

const texts = strings.LOYALTY_CARD;

/** How far the customer is from her next reward, and two ways to get there. */
export function LoyaltySection({ data }: { data: SectionData<'loyalty-section'> }) {
  const { creditReward, currentSpend, spendTarget } = data;
  const { progress, toGo } = progressOf(data);
  const colorsAtHome = useCustomer(({ omniType }) => omniType === 'directOnly');
  const { startAnAppointment, goToShop } = useNavigations();

  const book = (
    <Way
      key="book"
      icon={svgIcons.BOOK_SERVICE}
      text={texts.bookServices}
      eventName="LOYALTY_BOOK_NOW"
      onTap={startAnAppointment}
    />
  );
  const shop = (
    <Way
      key="shop"
      icon={svgIcons.SHOP_PRODUCTS}
      text={texts.shopProducts}
      eventName="LOYALTY_SHOP_NOW"
      onTap={goToShop}
    />
  );

  return (
    <View style={styles.section}>
      <Card style={styles.card}>
        <Text type="H4_KAPRA" role="heading" style={styles.title}>
          {strings.formatString(texts.title, creditReward, spendTarget)}
        </Text>
        <View style={styles.progress}>
          <ProgressRing progress={progress}>
            <View style={styles.spent}>
              <TextWithCurrency type="P3_B" value={currentSpend} />
              <Text type="P3">{texts.of}</Text>
              <TextWithCurrency type="P3_B" value={spendTarget} />
            </View>
          </ProgressRing>
          <View style={styles.toGo}>
            <TextWithCurrency type="H1" value={toGo} />
            <Text type="P3_SLH" color={Colors.textColor4}>
              {texts.untilNext}
            </Text>
          </View>
        </View>
        {colorsAtHome ? [shop, book] : [book, shop]}
      </Card>
    </View>
  );
}

interface WayProps {
  icon: string;
  text: string;
  eventName: AnalyticsEvent;
  onTap: () => void;
}

function Way({ icon, text, eventName, onTap }: WayProps) {
  const { trackEvent } = useAnalytics();
  return (
    <TouchableOpacity
      role="button"
      style={styles.way}
      onPress={() => {
        trackEvent({ eventName });
        onTap();
      }}
    >
      <Image isLocalSvg source={icon} style={styles.icon} />
      <Text type="P3_B" color={Colors.ctaColor1}>
        {text}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: spacing.lg },
  card: {
    padding: responsiveValue({ sm: spacing.lg, md: spacing['2xl'], lg: spacing['2xl'] }),
    paddingBottom: spacing['2xs'],
  },
  title: { fontSize: responsiveValue({ sm: 20, md: 23, lg: 26 }) },
  progress: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg, marginVertical: spacing.md },
  spent: { flexDirection: 'row' },
  toGo: { flex: 1 },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: 48,
    borderTopWidth: 1,
    borderColor: Colors.uiColor4,
  },
  icon: { width: 28, height: 28, tintColor: Colors.ctaColor1 },
});
