/*
 * Shows swatches to choose from, either in sideways scrolling rows under group titles or in a grid
 * of two columns. Both layouts draw a swatch with the same component and differ in the shape they
 * give it. A press goes through Choice to onSetAnswer; in the rows, a further button opens the
 * enlarged photo and hands that same handler along. The marked answer comes in with the props, and
 * the rows use it to scroll to the earlier choice.
 */
import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PurpleSearchIcon, SelectedTick } from '@/assets/icons';
import { Html } from '@/components/Html';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, containerStyles, spacing, textStyles } from '@/components/tokens';
import { go } from '@/navigation/go';
import { ENLARGE_PHOTO_SCREEN } from '@/navigation/routes';
import { removeHTMLTags } from '@/text/productTexts';
import { strings } from '@/text/strings';

import { Choice } from './Choice';
import { SwatchPicture } from './SwatchPicture';
import type { AnswerProps, AnswersProps } from './answerTypes';
import { swatchGroupsOf } from './swatchGroups';

const texts = strings.QUIZ_SWATCH_ANSWER;
/**
 * The column style and the scroll position both rely on this width and on GAP, so a swatch has to
 * keep exactly this width in a row.
 */
const SWATCH_WIDTH = 149;
const GAP = spacing['2xs'];

/** Swatches in titled rows, or in two columns where the first has no group. */
export function SwatchAnswersList({ answers, onSetAnswer }: AnswersProps) {
  // The first answer decides for the whole list. If it has a group, answers without one land in a
  // last row with no title; if it has none, the groups of the others are ignored. Grouping yields
  // one row for a title, so the title can serve as the key.
  if (answers[0]?.group)
    return swatchGroupsOf(answers).map(([title, members], place) => (
      <View key={title} style={[styles.group, place > 0 && styles.laterGroup]}>
        {title !== '' && (
          <Text type="H2" role="heading" style={styles.title}>
            {title}
          </Text>
        )}
        <SwatchRow name={`${title}-swatchList`} answers={members} onSetAnswer={onSetAnswer} />
      </View>
    ));

  // A cell is half the width with half a GAP of padding on both sides. The grid's negative margin
  // takes the outer halves back, so the columns stand one GAP apart and end flush with the page.
  return (
    <View style={styles.grid}>
      {answers.map((answer) => (
        <View key={String(answer.value)} style={styles.cell}>
          <SwatchAnswer answer={answer} shape={styles.upright} onSetAnswer={onSetAnswer} />
        </View>
      ))}
    </View>
  );
}

/**
 * The enlarge button is a sibling of the swatch and not part of it, so looking at a photo doesn't
 * answer the question.
 */
function SwatchRow({ name, answers, onSetAnswer }: AnswersProps & { name: string }) {
  const row = useRef<ScrollView>(null);
  // Who comes back finds her choice in sight, with a part of the swatch before it.
  const showChosen = () => {
    // Gives -1 when nothing is chosen. That and 0, the first swatch, both leave the row at its
    // start.
    const place = answers.findIndex(({ _selected }) => _selected);
    // One step is 149 plus GAP. For place 2 the row moves by 1.4 steps, which leaves 0.6 of a step
    // in sight before the chosen swatch.
    if (place > 0) row.current?.scrollTo({ x: (place - 0.6) * (SWATCH_WIDTH + GAP), animated: false });
  };
  // Scrolling waits for the content's size, because a row that isn't laid out yet has nowhere to
  // scroll. It hangs on the size and not on the choice, so marking another swatch doesn't by
  // itself move the row.
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityLabel={name}
      accessibilityHint={name}
      style={styles.row}
      contentContainerStyle={styles.rowContent}
      onContentSizeChange={showChosen}
    >
      {answers.map((answer) => (
        <View key={String(answer.value)} style={styles.column}>
          <SwatchAnswer answer={answer} shape={styles.inRow} onSetAnswer={onSetAnswer} />
          <TouchableOpacity
            role="button"
            hitSlop={spacing['2xs']}
            style={styles.enlarge}
            onPress={() => go(ENLARGE_PHOTO_SCREEN, { answer, onSetAnswer })}
          >
            <Image isLocalSvg source={PurpleSearchIcon} style={styles.magnifier} />
            <Text type="H3" color={Colors.ctaColor2}>
              {texts.enlargeTitle}
            </Text>
          </TouchableOpacity>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The shape sets the height: 170 points in a row, or a ratio of 0.75 to the width in the grid.
 */
function SwatchAnswer({ answer, shape, onSetAnswer }: AnswerProps & { shape: StyleProp<ViewStyle> }) {
  // The picture is hidden from screen readers, so this label names the swatch, with the HTML taken
  // out of its text.
  const label = strings.formatString(
    strings.QUIZ.swatchOptionAccessibilityLabel,
    removeHTMLTags(answer.text) ?? '',
  );
  return (
    <Choice answer={answer} accessibilityLabel={label} accessibilityHint={label} onSetAnswer={onSetAnswer}>
      <View style={[styles.tile, shape, answer._selected && styles.selected]}>
        <SwatchPicture answer={answer} style={styles.picture} />
        {answer._selected && (
          <View style={styles.tick}>
            <Image isLocalSvg source={SelectedTick} style={styles.tickIcon} />
          </View>
        )}
      </View>
      <Html html={`<p>${answer.text}</p>`} tagsStyles={TAGS} />
    </Choice>
  );
}

const TAGS = { p: { ...textStyles.P2, lineHeight: 18.4, textAlign: 'center' }, span: textStyles.P1 } as const;

/**
 * The frame of a selected tile is taken from the picture, not added to the tile. In a row, 3
 * points of padding and 1 of border on both sides shrink the picture from 170 to 162 points in
 * height, and nothing below it moves. The frame's radius is larger by the padding, so that its
 * curve follows the picture's.
 */
const styles = StyleSheet.create({
  group: { gap: spacing.lg, paddingTop: spacing['2xs'] },
  laterGroup: {
    marginTop: spacing.sm,
    paddingTop: spacing.xl,
    borderTopWidth: 1,
    borderTopColor: Colors.uiColor4,
  },
  title: { textTransform: 'uppercase' },
  // The row scrolls from edge to edge of the screen.
  row: { marginHorizontal: -spacing.lg },
  rowContent: { paddingHorizontal: spacing.lg, gap: GAP },
  column: { width: SWATCH_WIDTH, justifyContent: 'space-between' },
  inRow: { height: 170 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -GAP / 2, rowGap: spacing.xl },
  cell: { width: '50%', paddingHorizontal: GAP / 2 },
  upright: { aspectRatio: 0.75 },
  tile: { marginBottom: spacing['2xs'] },
  selected: { padding: 3, borderWidth: 1, borderColor: Colors.ctaColor2, borderRadius: borderRadius.sm + 3 },
  picture: { flex: 1 },
  tick: { ...StyleSheet.absoluteFill, ...containerStyles.centerContainer },
  tickIcon: { width: 48, height: 48, tintColor: Colors.uiColor1 },
  enlarge: { ...containerStyles.centerRowContainer, gap: spacing['4xs'], paddingVertical: spacing['3xs'] },
  magnifier: { width: 16, height: 16, tintColor: Colors.ctaColor2 },
});
