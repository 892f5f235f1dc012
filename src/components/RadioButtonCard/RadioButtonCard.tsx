/*
 * Draws one option as a card: a row with mark, titles and prices, then its benefits, then a footer
 * with a disclaimer and a button. The card keeps no state; `selected` comes from the caller and
 * `onPress` tells it of a press. Touches are taken by the whole card, while the top row carries
 * the radio role, the spoken label and the props from `toggledBySpace`. The parts below line up
 * with the titles through a shared indent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeartIcon } from '@/assets/icons';
import { Button } from '@/components/Button';
import type { TagsStyles } from '@/components/Html';
import { Html } from '@/components/Html';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, cardShadow, Colors, fonts, spacing } from '@/components/tokens';
import { toggledBySpace } from '@/platform/spaceKey';
import { strings } from '@/text/strings';

export interface RadioButtonCardProps {
  title: string;
  secondTitle?: string;
  /**
   * A string is drawn as text and joins the spoken label of a card without a price. Other nodes
   * are drawn as they are and add nothing to that label.
   */
  description: ReactNode;
  /** In dollars, without the sign. */
  price?: string;
  /** What it would cost otherwise. */
  priceOrigin?: string;
  /** Benefits, in HTML. */
  descriptionRows?: readonly string[];
  disclaimer?: string;
  /**
   * The button appears only when `onPressCta` is given too.
   */
  ctaTitle?: string;
  onPressCta?: () => void;
  /** Starts the footer at the card's edge, not below the titles. */
  footerToTheLeft?: boolean;
  /**
   * Runs on a press of a selected card as well, so the caller decides whether that changes
   * anything.
   */
  onPress: () => void;
  selected?: boolean;
  /**
   * Strikes the mark through, stops presses on the card and takes the top row out of the tab
   * order.
   */
  disabled?: boolean;
}

/** One of several options, with what it costs and what belongs to it. */
export function RadioButtonCard({
  title,
  secondTitle,
  description,
  price,
  priceOrigin,
  descriptionRows = [],
  disclaimer,
  ctaTitle,
  onPressCta,
  footerToTheLeft = false,
  onPress,
  selected = false,
  disabled = false,
}: RadioButtonCardProps) {
  // Both parts are needed, and this is what makes `onPressCta!` below hold.
  const hasButton = Boolean(ctaTitle && onPressCta);
  // Parts that are absent, empty or not text are filtered out before joining: title "A", no second
  // title and description "B" give "A, B".
  const texts = [title, secondTitle, typeof description === 'string' && description];
  // With a price the label is worded from title and price alone; second title and description are
  // left out of it. The price is a string, so "0" still counts as one and an empty string does
  // not.
  const label = price
    ? strings.formatString(strings.PURCHASE_PANEL.saveWithMembershipCardsAccessibilityLabel, title, price)
    : texts.filter(Boolean).join(', ');
  // The HTML of a benefit is also its key, so the rows of one card must differ from each other.
  return (
    // Screen readers and keyboards take the parts one by one, else the footer's button would be out of reach.
    <TouchableOpacity
      accessible={false}
      focusable={false}
      accessibilityLabel={title}
      accessibilityHint={title}
      disabled={disabled}
      style={[styles.card, selected && styles.selected]}
      onPress={onPress}
    >
      <View
        accessible
        role="radio"
        aria-checked={selected}
        aria-disabled={disabled}
        tabIndex={disabled ? -1 : 0}
        accessibilityLabel={label}
        accessibilityHint={label}
        style={styles.top}
        {...toggledBySpace(onPress)}
      >
        <View style={[styles.mark, selected && styles.selectedMark]}>
          {selected && <View style={styles.dot} />}
          {disabled && <View style={styles.strike} />}
        </View>
        <View style={styles.texts}>
          <Text type="P1_B">{title}</Text>
          {!!secondTitle && <Text type="P1_B">{secondTitle}</Text>}
          {typeof description === 'string'
            ? !!description && <Text type="P2_SLH">{description}</Text>
            : description}
        </View>
        <View style={styles.prices}>
          {!!price && (
            <Text type="H2" style={styles.price}>
              ${price}
            </Text>
          )}
          {!!priceOrigin && (
            <Text type="P3_SLH" color={Colors.uiColor6} style={styles.priceOrigin}>
              ${priceOrigin}
            </Text>
          )}
        </View>
      </View>
      {descriptionRows.map((html) => (
        <View key={html} style={styles.benefit}>
          <Image isLocalSvg source={HeartIcon} style={styles.heart} />
          <View style={styles.benefitText}>
            <Html html={`<span>${html}</span>`} tagsStyles={htmlTagsStyles} />
          </View>
        </View>
      ))}
      {(!!disclaimer || hasButton) && (
        <View style={[styles.footer, !footerToTheLeft && styles.indented]}>
          {!!disclaimer && <Text type="P2">{disclaimer}</Text>}
          {hasButton && (
            <Button secondary title={ctaTitle} hitSlop={9} style={styles.button} onPress={onPressCta!} />
          )}
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * Styles the `span` that the card wraps around each benefit. Without that wrapper, a benefit that
 * is bare text would have no tag for these styles to apply to.
 */
export const htmlTagsStyles: TagsStyles = {
  span: { color: Colors.textColor2, fontFamily: fonts.PRIMARY_FONT_REGULAR, fontSize: 12, lineHeight: 14 },
};

/**
 * Also sets the mark's radius, 16 / 2 = 8, and the length of the strike.
 */
const MARK_SIZE = 16;
/**
 * The distance from the card's padding to its titles. The mark takes 16 of it and its right margin
 * the other 28 - 16 = 12, so benefits and an indented footer start exactly below the titles,
 * whatever the mark's size.
 */
const INDENT = 28;

/**
 * The mark's border leaves 14 of its 16 inside, so the dot of 12 has 1 free on each side. The
 * strike has no offsets of its own: the mark's centring places it, and being absolute it does not
 * push the dot aside.
 */
const styles = StyleSheet.create({
  card: {
    ...cardShadow,
    padding: spacing.lg,
    // The frame is always there, so that marking a card moves nothing.
    borderWidth: 1,
    borderColor: Colors.uiColor1,
    borderRadius: borderRadius.sm,
    backgroundColor: Colors.uiColor1,
  },
  selected: { borderColor: Colors.ctaColor2, boxShadow: 'none' },
  top: { flexDirection: 'row' },
  mark: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    marginTop: 4,
    marginRight: INDENT - MARK_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: MARK_SIZE / 2,
    borderColor: Colors.uiColor6,
  },
  selectedMark: { borderColor: Colors.ctaColor2 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.ctaColor2 },
  strike: {
    position: 'absolute',
    width: MARK_SIZE,
    height: 1,
    backgroundColor: Colors.uiColor6,
    transform: [{ rotate: '135deg' }],
  },
  texts: { flex: 1, gap: spacing['5xs'] },
  prices: { marginLeft: spacing.sm, alignItems: 'flex-end' },
  price: { lineHeight: 24 },
  priceOrigin: { textDecorationLine: 'line-through' },
  benefit: { flexDirection: 'row', marginLeft: INDENT },
  heart: { width: 10, height: 10.7, marginTop: 8, marginRight: spacing['2xs'], tintColor: Colors.ctaColor2 },
  benefitText: { flex: 1 },
  footer: { marginTop: spacing['2xs'], gap: spacing['4xs'] },
  indented: { marginLeft: INDENT },
  button: { minHeight: 26 },
});
