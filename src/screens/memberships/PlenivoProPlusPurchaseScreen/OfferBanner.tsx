import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { borderRadius, Colors, containerStyles, SCREEN_WIDTH, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import type { Offer } from './offer';

const texts = strings.PLENIVO_PRO_PLUS_SUBSCRIPTION;
const [programme, tier] = texts.title.split(' ');
const { BANNER_BG, BANNER_OLD } = images.PLENIVO_PRO_PLUS;

/** The name and the price; `isPlain` shows the picture that needs neither. */
export function OfferBanner({ offer: { price, founding }, isPlain }: { offer: Offer; isPlain: boolean }) {
  if (isPlain) return <Image source={BANNER_OLD} resizeMode="contain" style={styles.plain} />;
  const shownPrice = founding?.price ?? price;
  return (
    <View style={styles.band}>
      <Image source={BANNER_BG} resizeMode="stretch" style={styles.background} />
      {founding && (
        <View style={styles.badge}>
          <Text type="H2" color={Colors.uiColor1} style={styles.badgeText}>
            {strings.formatString(strings.TRESSARY_MEMBERSHIPS.foundingMemberDiscount, founding.discount)}
          </Text>
        </View>
      )}
      <View role="heading" style={containerStyles.centerContainer}>
        <Text type="H1" color={Colors.brandColor1}>
          {programme}
        </Text>
        <Text type="H2_R" color={Colors.brandColor1}>
          {tier}
        </Text>
      </View>
      {shownPrice !== undefined && (
        <Text>
          {founding && <Text style={styles.fullPrice}>{`$${founding.fullPrice}`}</Text>}
          <Text type="P1_B">{` $${shownPrice} `}</Text>
          {texts.subsPeriod}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  plain: { width: '100%', height: 0.78125 * SCREEN_WIDTH },
  band: { ...containerStyles.centerContainer, minHeight: 0.48 * SCREEN_WIDTH, gap: spacing['2xs'] },
  background: { position: 'absolute', width: '100%', height: '100%' },
  badge: {
    width: '50%',
    alignItems: 'center',
    paddingVertical: spacing['4xs'],
    borderRadius: borderRadius.lg,
    backgroundColor: Colors.ctaColor1,
  },
  badgeText: { textTransform: 'uppercase' },
  fullPrice: { textDecorationLine: 'line-through', color: Colors.textColor4 },
});
