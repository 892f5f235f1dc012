/*
 * Shows where a visit takes place: a label, the salon's name, its address and, where a position is
 * known, a link to the device's map. The salon may carry its position under either of two fields,
 * so the component first settles on one name and one pair of degrees. The link's press hands both
 * to openNativeMap.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';
import { openNativeMap } from '@/platform/nativeMap';
import { getReviewAppointmentAddress } from '@/text/addressTexts';
import { strings } from '@/text/strings';

import { SummaryLink } from './SummaryLink';
import { summaryStyles } from './styles';

type Degrees = string | number;
interface Position {
  lat?: Degrees;
  lon?: Degrees;
  long?: Degrees;
}

/** What the salon of a reservation and the salon of a list have in common. */
export interface SummarySalon {
  name?: string;
  phone?: string;
  address1?: string;
  city?: string;
  state?: string;
  zip?: string;
  coordinates?: Position;
  geolocation?: Position;
}

const texts = strings.TRESSARY_DETAIL_SCREEN;

export function LocationSubSection({
  location,
  hideMap = false,
}: {
  location?: SummarySalon | null;
  hideMap?: boolean;
}) {
  const name = location?.name ?? '';
  // The choice falls on a whole object: once coordinates is there, geolocation isn't looked at,
  // even for a single missing degree.
  const position = location?.coordinates ?? location?.geolocation;
  // The longitude may come as lon or long, and lon wins. Either degree missing or empty hides the
  // link.
  const [lat, lon] = [position?.lat, position?.lon ?? position?.long];

  return (
    <View
      testID={texts.locationTitle}
      accessibilityLabel={texts.locationTitle}
      accessibilityHint={texts.locationAccessibilityHint}
    >
      <Text type="P3_B" style={summaryStyles.label}>
        {texts.locationTitle}
      </Text>
      <Text color={Colors.textColor2}>{name}</Text>
      <Text color={Colors.textColor2}>{getReviewAppointmentAddress(location)}</Text>
      {!hideMap && !!lat && !!lon && (
        <SummaryLink
          text={texts.getDirections}
          onPress={() => openNativeMap({ name, coordinates: { lat, lon } })}
        />
      )}
    </View>
  );
}
