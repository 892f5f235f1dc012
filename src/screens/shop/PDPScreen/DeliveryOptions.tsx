/*
 * Shows the same-day ways to get a product, and nothing until the service has called it eligible.
 * The effect in useSameDayDelivery asks for the position first and then sends the request. A
 * failure of either is swallowed, so it looks just like a product that isn't eligible.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DoorDashIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { ProductService } from '@/data/api/services';
import { getCurrentPosition } from '@/platform/location';
import { strings } from '@/text/strings';

const texts = strings.PDP_SCREEN;

/** Ways to get the product today, where there are any. */
export function DeliveryOptions({ code }: { code: string }) {
  if (!useSameDayDelivery(code)) return null;
  return (
    <View style={styles.options}>
      <Text type="P1_B">{texts.fulfillmentOptions}</Text>
      <Text>{texts.bopisFulfillment}</Text>
      <View style={styles.row}>
        <Text style={styles.way}>{texts.doordashFulfillment}</Text>
        <Image isLocalSvg source={DoorDashIcon} style={styles.logo} />
      </View>
    </View>
  );
}

function useSameDayDelivery(code: string) {
  // Holds a code, not a flag: when code changes from one product to another, the old answer stops
  // matching in that same render, and the options vanish without waiting for the new one.
  const [eligibleCode, setEligibleCode] = useState<string>();
  useEffect(() => {
    // Turned off on unmount and on a new code, so that a late answer is dropped.
    let isShown = true;
    askForDelivery(code)
      .then((isEligible) => isShown && isEligible && setEligibleCode(code))
      .catch(() => {});
    return () => {
      isShown = false;
    };
  }, [code]);
  return eligibleCode === code;
}

async function askForDelivery(code: string) {
  const position = await getCurrentPosition();
  // Without a position the request goes out with no locationContext, since spreading an empty
  // value adds no keys.
  const coordinates = position && { latitude: position.lat, longitude: position.long };
  const { data } = await ProductService.getDoorDashEligible({
    products: [code],
    ...(coordinates && { locationContext: { coordinates } }),
  });
  return data[code];
}

const styles = StyleSheet.create({
  options: { paddingVertical: spacing.xl, borderBottomWidth: 1, borderColor: Colors.uiColor5 },
  row: { flexDirection: 'row', alignItems: 'center' },
  // On the narrowest phones the logo is a little smaller, so that both stay on one line.
  way: { flexShrink: 0 },
  logo: { flexShrink: 1, width: 110, height: 12 },
});
