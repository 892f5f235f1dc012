/*
 * Draws one customer review as a card: stars, who wrote it and when, title, comment, photos and
 * the reviewer's standing. The record passes through unchanged except for a few derived texts, and
 * parts without content are left out. Stars and the folding of long comments are left to
 * StarRating and ViewMoreText.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ReviewUser, VerifiedUser } from '@/assets/icons';
import { Html } from '@/components/Html';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing, textStyles } from '@/components/tokens';
import type { Review as ReviewRecord } from '@/data/records/review';
import { formatDate } from '@/text/dates';
import { getGrayAmount } from '@/text/productTexts';
import { strings } from '@/text/strings';

import { StarRating } from './StarRating';
import { ViewMoreText } from './ViewMoreText';

const texts = strings.PDP_SCREEN;
/** A title is a customer's text: it may stress a word, and nothing more. */
const TITLE_TAGS = ['b', 'strong', 'i', 'em'];
/**
 * The title is wrapped in a b tag below, so this style reaches all of it. The const assertion
 * keeps 'uppercase' a literal type, as text styles demand.
 */
const TITLE_LOOK = { b: { ...textStyles.P1_B, textTransform: 'uppercase' } } as const;

/**
 * Memoised by the identity of the review: a record changed in place would not be drawn again, so
 * pass a new object.
 */
export const Review = memo(function Review({ review }: { review: ReviewRecord }) {
  const { name, hair_type, gray_amount, sponsored, invoice_id, images } = review;
  // Missing parts drop out before the join, so a hair type without a gray amount leaves no
  // trailing space. With neither, the line is '' and is not drawn.
  const hairLine = [hair_type && `${hair_type} ${texts.hair}`, gray_amount && getGrayAmount(gray_amount)]
    .filter(Boolean)
    .join(' ');
  // Sponsored wins over verified, so a sponsored review with an invoice still reads as sponsored.
  // Without an invoice the falsy id itself comes through, hence the !! where this is drawn: a bare
  // 0 would be rendered outside a Text.
  const standing = sponsored ? texts.review.sponsoredReview : invoice_id && texts.review.verifiedReviewer;
  const label = texts.reviews.reviewComponentAccLabel;

  return (
    <View role="article" accessibilityLabel={label} accessibilityHint={label} style={styles.card}>
      <StarRating rating={review.rating} containerStyles={styles.rating} />
      <View style={styles.reviewer}>
        <Image aria-hidden isLocalSvg source={ReviewUser} style={styles.face} />
        <View style={styles.who}>
          <Text>{name}</Text>
          {!!hairLine && <Note>{hairLine}</Note>}
        </View>
        <Note>{formatDate(review.review_date, 'REVIEW_DATE_FORMAT')}</Note>
      </View>
      <Html html={`<b>${review.title}</b>`} tags={TITLE_TAGS} tagsStyles={TITLE_LOOK} />
      <ViewMoreText numberOfLines={3} textContent={review.comment} />
      {images.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.photoRow}
          contentContainerStyle={styles.photos}
        >
          {images.map(({ url }, index) => (
            <Image key={`${url}-${index}`} source={{ uri: url }} resizeMethod="resize" style={styles.photo} />
          ))}
        </ScrollView>
      )}
      <View style={styles.standing}>
        <Image aria-hidden isLocalSvg source={VerifiedUser} style={styles.seal} />
        {!!standing && <Note>{standing}</Note>}
      </View>
    </View>
  );
});

/**
 * Small gray text for the side facts. It capitalises each word on screen only; the string itself
 * stays as it is.
 */
const Note = ({ children }: { children: string }) => (
  <Text type="P2" color={Colors.textColor3} style={styles.note}>
    {children}
  </Text>
);

/**
 * The photo row's negative margin lets it scroll up to the screen's edges where the parent has the
 * default padding, and the equal padding inside keeps the first photo in line with the text.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacing.sm,
    paddingTop: 27,
    marginBottom: spacing['2xl'],
    borderTopWidth: 0.5,
    borderColor: Colors.uiColor5,
  },
  rating: { marginBottom: spacing['4xs'] },
  reviewer: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  face: { width: 24, height: 24, tintColor: Colors.brandColor2 },
  who: { flex: 1 },
  note: { textTransform: 'capitalize' },
  photoRow: { marginHorizontal: -DEFAULT_HORIZONTAL_SEPARATION },
  photos: { gap: spacing.xl, paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION },
  photo: { width: 150, height: 150 },
  standing: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  seal: { width: 21, height: 21, tintColor: Colors.brandColor2 },
});
