/*
 * Writes a short sentence about paying in four parts, followed by the logo and an info button that
 * opens the modal. The store decides whether anything shows: while the settings load, or without
 * the active flag, the result is null. Normally sentence and logo share one wrapping row; in the
 * multi-line form the sentence gets a row of its own, and a joining text stands before the logo.
 * The logo's type and themes are passed through untouched, while its scale is fixed here.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors } from '@/components/tokens';
import { getThirdPartyPaymentsSettings } from '@/data/requests/settings';
import { thirdPartyPaymentsSettingsSelector } from '@/data/selectors/settings';
import { useLoading } from '@/data/store/requestStatus';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

import type { AfterpayLogoProps } from './AfterpayLogo';
import { AfterpayLogo } from './AfterpayLogo';
import { AfterpayModal } from './AfterpayModal';
import { AFTERPAY_CONSTANTS } from './constants';

const INSTALMENTS = 4;

export interface AfterpayPlacementProps extends Omit<AfterpayLogoProps, 'scale'> {
  /** The full price. */
  amount?: number | string;
  /** One of Afterpay's own, or false for none. */
  introText?: string | false;
  showInterestFree?: boolean;
  multiLine?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Gives the intro with a trailing space, or an empty string for false, so that the sentence starts
 * without a gap. A text outside the permitted list, or none, becomes the usual "or"; the
 * comparison is exact, capitals included.
 */
function introOf(introText?: string | false) {
  if (introText === false) return '';
  const isAllowed = AFTERPAY_CONSTANTS.INTRO_TEXTS.some((text) => text === introText);
  return `${isAllowed ? introText : strings.AFTERPAY_PLACEMENT.or} `;
}

/** Tells that a price can be paid in four instalments, where the back end offers that. */
export function AfterpayPlacement({
  amount = 0,
  introText,
  showInterestFree = true,
  multiLine = false,
  containerStyle,
  ...logo
}: AfterpayPlacementProps) {
  const { settings } = useSelector(thirdPartyPaymentsSettingsSelector);
  const isLoading = useLoading(getThirdPartyPaymentsSettings);
  const [isModalVisible, setIsModalVisible] = useState(false);
  // Stands below the hooks, because React needs the same hooks in the same order on each render.
  if (isLoading || !settings?.afterpayActiveMobile) return null;

  const { label, labelShort, with: withText } = strings.AFTERPAY_PLACEMENT;
  // The values fill the placeholders by position, so the long and the short label must keep the
  // same order. "interest-free " brings its own space and leaves no double one when it is dropped.
  // The amount may be a string, hence Number; 50 gives 12.5, shown as $12.50.
  const text = strings.formatString(
    multiLine ? labelShort : label,
    introOf(introText),
    showInterestFree ? 'interest-free ' : '',
    formatPrice(Number(amount) / INSTALMENTS),
  );
  return (
    <View style={[styles.container, containerStyle]}>
      {multiLine && (
        <Text type="P2" style={[styles.text, styles.line]}>
          {text}
        </Text>
      )}
      <View style={[styles.row, styles.line]}>
        <Text type="P2" style={styles.text}>
          {multiLine ? withText : text}
        </Text>
        <AfterpayLogo {...logo} scale={0.6} />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Afterpay"
          hitSlop={13}
          onPress={() => setIsModalVisible(true)}
        >
          <Image isLocalSvg source={svgIcons.INFO} style={styles.info} />
        </TouchableOpacity>
      </View>
      <AfterpayModal isModalVisible={isModalVisible} onClose={() => setIsModalVisible(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 4 },
  line: { marginBottom: 4 },
  text: { fontSize: 10 },
  info: { width: 18, height: 18, tintColor: Colors.uiColor9 },
});
