import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/components/tokens';
import { useMembershipUpsellBanners } from '@/data/queries/memberships';
import type { MembershipUpsellBanner } from '@/data/records/subscription';

import { MembershipUpsellBannerView } from './MembershipUpsellBannerView';

interface MembershipUpsellBannersProps {
  /** Names the screen in analytics. */
  analyticsOrigin: string;
  /** When there are any, they take the place of the back end's. */
  personalised?: readonly MembershipUpsellBanner[];
  style?: StyleProp<ViewStyle>;
}

/** Advertises memberships. Without a banner it takes no room. */
export function MembershipUpsellBanners({
  analyticsOrigin,
  personalised,
  style,
}: MembershipUpsellBannersProps) {
  const { data, refetch } = useMembershipUpsellBanners();
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));

  const banners = personalised?.length ? personalised : data?.membershipUpsellBanners;
  if (!banners?.length) return null;
  return (
    <View style={[styles.list, style]}>
      {banners.map((banner, place) => (
        <MembershipUpsellBannerView key={place} {...banner} analyticsOrigin={analyticsOrigin} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.sm } });
