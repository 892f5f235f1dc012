/*
 * Finds out whether a text is longer than its allowed lines by measuring it twice: once cut and
 * once in an uncut copy. The block stays transparent until both heights are known, then the copy
 * goes and a toggle appears if the copy was taller.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { decodeEntities } from '@/components/Html';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const { showMore, showLess } = strings.PDP_SCREEN;

/** A text cut to some lines, with a way to the rest where there is any. */
export function ViewMoreText({ textContent, numberOfLines }: { textContent: string; numberOfLines: number }) {
  const text = decodeEntities(textContent);
  const [isExpanded, setIsExpanded] = useState(false);
  // Behind another screen a browser measures 0, which counts as not measured.
  const [cutHeight, setCutHeight] = useState(0);
  // Comes from the hidden copy, which lies over the block at the same width and so wraps the same
  // way without adding height.
  const [fullHeight, setFullHeight] = useState(0);
  // The first cut height is kept for good. If it followed the expanded text, it would catch up
  // with the full height and the button to show less would vanish. The toggle needs more than 1 of
  // difference, so 60 against 60.5 shows none, and 60 against 100 does.
  const isMeasuring = !cutHeight || !fullHeight;

  return (
    <View style={[styles.block, isMeasuring && styles.unseen]}>
      <View onLayout={({ nativeEvent }) => setCutHeight((known) => known || nativeEvent.layout.height)}>
        <Text numberOfLines={isExpanded ? undefined : numberOfLines}>{text}</Text>
      </View>
      {isMeasuring && (
        <View
          aria-hidden
          style={styles.copy}
          onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
        >
          <Text>{text}</Text>
        </View>
      )}
      {!isMeasuring && fullHeight > cutHeight + 1 && (
        <TouchableOpacity
          role="button"
          aria-expanded={isExpanded}
          hitSlop={15}
          style={styles.toggle}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <Text type="P2_B" color={Colors.ctaColor2}>
            {isExpanded ? showLess : showMore}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing['2xs'] },
  unseen: { opacity: 0 },
  copy: { position: 'absolute', top: 0, left: 0, right: 0 },
  toggle: { alignSelf: 'flex-start' },
});
