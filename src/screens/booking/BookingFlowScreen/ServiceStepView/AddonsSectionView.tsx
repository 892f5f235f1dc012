import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import type { TRSService, TRSServiceAddon } from '@/data/records/salonService';
import { formatPriceDecimals } from '@/text/prices';
import { strings } from '@/text/strings';

import { bookingStyles } from '../../bookingStyles';

import { TRSServiceAddonCard } from './TRSServiceAddonCard';
import type { Price } from './addonTerms';
import { getAddedTime, getPriceForAddonCard } from './addonTerms';
import { useIsMember } from './useIsMember';

const texts = strings.ADDONS_SECTION_VIEW;

interface AddonsSectionViewProps {
  service: TRSService;
  /** The chosen variant. Chosen treatments are the booking's. */
  selectedAddonId: number | null;
  onAddOnTap: (addon: TRSServiceAddon) => void;
}

const priceTexts = (price: Price) =>
  typeof price === 'number'
    ? { price: formatPriceDecimals(price) }
    : { price: formatPriceDecimals(price.nonMembers), memberPrice: formatPriceDecimals(price.members) };

export function AddonsSectionView({ service, selectedAddonId, onAddOnTap }: AddonsSectionViewProps) {
  const treatments = useBookingFlow((flow) => flow.addOnTreatments);
  const isMember = useIsMember();
  if (!service.addons.length) return null;

  return (
    <>
      <View style={styles.titles}>
        <Text type="H3" role="heading" style={bookingStyles.upperCase}>
          {texts.title}
        </Text>
        <Text type="P2">{texts.subtitle}</Text>
      </View>
      {service.addons.map((addon) => (
        <TRSServiceAddonCard
          key={addon.id}
          title={strings.formatString(
            texts.addonNameAndTime,
            addon.displayName,
            getAddedTime(addon, service),
          )}
          description={addon.description}
          {...priceTexts(getPriceForAddonCard(addon, service, isMember))}
          isSelected={
            addon.isAddOnTreatment
              ? treatments.some(({ id }) => id === addon.id)
              : addon.id === selectedAddonId
          }
          onTap={() => onAddOnTap(addon)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ titles: { gap: spacing['4xs'] } });
