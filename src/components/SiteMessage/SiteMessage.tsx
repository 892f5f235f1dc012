/*
 * Chooses between two renderings by the topics of the record, not by looking at its text. With the
 * JSON topic the message goes to `JsonMessage`, together with heights worked out from the width;
 * otherwise it is wrapped in a `div` and shown as HTML.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import type { AnchorPress, TagsStyles } from '@/components/Html';
import { Html } from '@/components/Html';
import { DEFAULT_HORIZONTAL_SEPARATION, SCREEN_WIDTH, textStyles } from '@/components/tokens';
import type { SiteMessage as SiteMessageRecord } from '@/data/records/customer';
import { JSON_TOPIC } from '@/text/constants';

import { JsonMessage } from './JsonMessage';

/** Pictures of banners are this much wider than high. */
const JSON_IMAGE_RATIO = 24 / 7;

/**
 * A width of 360 gives a height of 105, since 360 / (24 / 7) = 105.
 */
export const jsonImageHeight = (width: number) => width / JSON_IMAGE_RATIO;

export const isJsonMessage = ({ topics }: SiteMessageRecord) => topics.includes(JSON_TOPIC);

interface SiteMessageProps {
  siteMessage: SiteMessageRecord;
  containerStyle?: StyleProp<ViewStyle>;
  width?: number;
  onAnchorPress?: AnchorPress;
  /**
   * Follows from `width` unless given, so a narrower banner keeps its proportions.
   */
  jsonImgHeight?: number;
  /** The least height of a text, which stands in its middle. */
  height?: number;
}

/** A notice that the maker's editors wrote: a text with links, or a picture with buttons. */
export const SiteMessage = memo(function SiteMessage({
  siteMessage,
  containerStyle,
  width = SCREEN_WIDTH,
  onAnchorPress,
  jsonImgHeight = jsonImageHeight(width),
  height = 0,
}: SiteMessageProps) {
  const { message } = siteMessage;
  // `||` makes the default height of 0 mean "not given". At a width of 360, media pictures are
  // then 105 high like the others; with a height of 150 they get 150, and pictures addressed in
  // the message stay at 105.
  return (
    <View style={containerStyle}>
      {isJsonMessage(siteMessage) ? (
        <JsonMessage
          message={message}
          width={width}
          imageHeight={jsonImgHeight}
          mediaHeight={height || jsonImgHeight}
        />
      ) : (
        <Html
          html={`<div>${message}</div>`}
          tagsStyles={htmlTagsStyles(height)}
          onAnchorPress={onAnchorPress}
        />
      )}
    </View>
  );
});

/**
 * Styles the `div` wrapped around the message, so text without any tags of its own gets them too.
 * A `minHeight` of 0 leaves the text at its natural height.
 */
const htmlTagsStyles = (minHeight: number): TagsStyles => ({
  div: {
    ...textStyles.P3_SLH,
    textAlign: 'center',
    justifyContent: 'center',
    minHeight,
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
  },
});
