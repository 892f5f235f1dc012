/*
 * Builds the texts of a wide button, with an old and a new price where there is a discount, and
 * hands them to Button as customContent. Button supplies the box and the press, while the spinner
 * and the prices are drawn here. The texts still take their look from buttonTextStyle, so they
 * match those of a plain button.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { ButtonProps } from '@/components/Button';
import { Button, buttonTextStyle } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

/**
 * A chosen list instead of all of Button's props: what isn't named here, such as image or large,
 * can't be passed.
 */
type ButtonWithDiscountProps = Pick<
  ButtonProps,
  | 'title'
  | 'subTitle'
  | 'textType'
  | 'style'
  | 'textStyle'
  | 'inverseStyle'
  | 'disabled'
  | 'loading'
  | 'secondary'
  | 'testID'
  | 'onPress'
> & {
  /** The new price; the old one, in `subTitle`, is then struck through and ends with a blank. */
  discounted?: string;
};

/** Stays pressable while loading: whoever sends a request from it guards against a second press. */
export function ButtonWithDiscount({
  title = '',
  subTitle = '',
  discounted = '',
  textType = 'H3',
  style,
  textStyle,
  inverseStyle = false,
  disabled = false,
  loading = false,
  secondary = false,
  testID = 'button',
  onPress,
}: ButtonWithDiscountProps) {
  // One look for title, subtitle and prices, with the caller's textStyle on top.
  const textLook = [buttonTextStyle({ secondary, inverseStyle, disabled }), textStyle];
  // The price line has two forms, and both need a subTitle: with discounted it shows both prices,
  // without it the subTitle as it is. A discounted price alone draws nothing.
  const texts = (
    <View style={styles.texts}>
      {title !== '' && (
        <View style={styles.row}>
          <Text type={textType} style={textLook}>
            {title}
          </Text>
          {loading && <ActivityIndicator color={Colors.uiColor1} style={styles.spinner} />}
        </View>
      )}
      {subTitle !== '' && discounted !== '' && (
        <Prices oldPrice={subTitle} newPrice={discounted} style={textLook} />
      )}
      {subTitle !== '' && discounted === '' && (
        <Text type="P2" style={textLook}>
          {subTitle}
        </Text>
      )}
    </View>
  );
  // loading isn't handed on, because Button would then replace these texts with its spinner and
  // drop presses.
  return (
    <Button customContent={texts} style={style} testID={testID} disabled={disabled} onPress={onPress} large />
  );
}

/**
 * Both prices are ready-made texts; nothing is calculated or formatted here.
 */
type PricesProps = { oldPrice: string; newPrice: string; style: StyleProp<TextStyle> };

/**
 * With "$40 " and "$30" the row reads: for, a struck-out $40, $30. The old price loses its final
 * blank, or the line would run on beneath it; a margin makes the gap instead. The no-break space
 * keeps the first word apart from the price.
 */
const Prices = ({ oldPrice, newPrice, style }: PricesProps) => (
  <View style={styles.row}>
    <Text type="P2" style={[style, styles.discountedText]}>
      {`${strings.COMMON.for}\u00A0`}
    </Text>
    <Text type="P2" style={[style, styles.discountedText, styles.strikethrough]}>
      {oldPrice.trimEnd()}
    </Text>
    <Text type="P2" style={[style, styles.discountedText]}>
      {newPrice}
    </Text>
  </View>
);

/**
 * discountedText comes after the shared look in each list, as it has to undo its uppercase. The
 * spinner's negative margins keep the row from growing when loading starts.
 */
const styles = StyleSheet.create({
  texts: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  spinner: { marginLeft: spacing['2xs'], marginVertical: -3 },
  discountedText: { textTransform: 'lowercase' },
  strikethrough: { textDecorationLine: 'line-through', opacity: 0.5, marginRight: spacing['4xs'] },
});
