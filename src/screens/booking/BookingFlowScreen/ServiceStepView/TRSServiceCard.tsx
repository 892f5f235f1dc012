import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Badge } from '@/components/Badge';
import { FramedCard } from '@/components/Card';
import { Text } from '@/components/Text';
import { borderRadius, Colors, spacing, textStyles } from '@/components/tokens';
import type { TRSService } from '@/data/records/salonService';
import { formatPriceDecimals } from '@/text/prices';
import { strings } from '@/text/strings';

import { bookingStyles, SELECTED_BACKGROUND } from '../../bookingStyles';
import { Thumbnail } from '../Thumbnail';

import { PriceLine } from './PriceLine';
import { useIsMember } from './useIsMember';

const SERVICE_NAME_LINES_COUNT = 2;
const DESCRIPTION_LINES_COUNT = 3;

const texts = strings.TRS_SERVICE_CARD;

type TRSServiceCardProps = PropsWithChildren<{
  service: Pick<
    TRSService,
    'description' | 'imageUrl' | 'price' | 'proPlusMemberPrice' | 'requiredTimeInMinutes'
  >;
  name: string;
  /** Only then its children show. */
  isSelected: boolean;
  onTap?: () => void;
  /** Of a prepaid package that includes the service. */
  remainingQty?: number;
  promoMessage?: string;
  contentHeight?: number;
}>;

export function TRSServiceCard({
  service: { description, imageUrl, price, proPlusMemberPrice, requiredTimeInMinutes },
  name,
  isSelected,
  onTap,
  remainingQty = 0,
  promoMessage,
  contentHeight,
  children,
}: TRSServiceCardProps) {
  const showsMemberPrice = !useIsMember() && typeof proPlusMemberPrice === 'number';
  const summary = (
    <>
      <View style={[styles.texts, { height: contentHeight }]}>
        {!!promoMessage && (
          <View style={styles.promo}>
            <Badge backgroundColor={Colors.ctaColor1}>
              <Text type="P2_B" color={Colors.uiColor1} numberOfLines={1}>
                {promoMessage}
              </Text>
            </Badge>
          </View>
        )}
        <Text type="H3" numberOfLines={SERVICE_NAME_LINES_COUNT} style={bookingStyles.upperCase}>
          {strings.formatString(texts.nameAndTime, name, requiredTimeInMinutes)}
        </Text>
        <Text type="P2" numberOfLines={DESCRIPTION_LINES_COUNT} style={styles.description}>
          {description}
        </Text>
        <View style={bookingStyles.rule} />
        <PriceLine
          price={`$${price}`}
          memberPrice={showsMemberPrice ? formatPriceDecimals(proPlusMemberPrice) : undefined}
        />
        {remainingQty > 0 && (
          <Text type="H3" color={Colors.ctaColor1} style={bookingStyles.upperCase}>
            {texts.trsServicePackageDiscounts}
          </Text>
        )}
      </View>
      <Thumbnail uri={imageUrl} size="25%" />
    </>
  );

  return (
    <FramedCard borderColor={onTap && isSelected ? Colors.ctaColor1 : undefined} propStyles={styles.card}>
      {/* The controls of an open card lie beside its button, not inside it. */}
      {onTap ? (
        <Pressable
          role="button"
          aria-expanded={isSelected}
          onPress={onTap}
          style={[styles.summary, styles.listed]}
        >
          {summary}
        </Pressable>
      ) : (
        <View style={styles.summary}>{summary}</View>
      )}
      {isSelected && <View style={styles.content}>{children}</View>}
      {remainingQty > 0 && <TRSServicePackageRemainingBadge remainingQty={remainingQty} />}
    </FramedCard>
  );
}

const TRSServicePackageRemainingBadge = ({ remainingQty }: { remainingQty: number }) => (
  <View style={styles.remaining}>
    <Text type="P2_SLH_B" color={Colors.ctaColor1} style={styles.capitalised}>
      {strings.formatString(strings.TRS_SERVICE_PACKAGE_REMAINING_BADGE.remainingQty, remainingQty)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 0 },
  summary: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.lg },
  listed: { minHeight: 150 },
  texts: { flex: 1, gap: spacing.xs, justifyContent: 'center' },
  promo: { alignSelf: 'flex-start' },
  // Always as high as it may get, so that cards line up.
  description: { minHeight: DESCRIPTION_LINES_COUNT * textStyles.P2.lineHeight! },
  content: { gap: spacing.sm, padding: spacing.lg, paddingTop: 0 },
  remaining: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing['5xs'],
    borderTopRightRadius: 7,
    borderBottomLeftRadius: borderRadius.md,
    backgroundColor: SELECTED_BACKGROUND,
    pointerEvents: 'none',
  },
  capitalised: { textTransform: 'capitalize' },
});
