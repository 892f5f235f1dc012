import { useCallback, useMemo, useState } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { isJsonMessage, jsonImageHeight, SiteMessage } from '@/components/SiteMessage';
import { testIds } from '@/components/testIds';
import { SCREEN_WIDTH } from '@/components/tokens';
import type { SiteMessage as SiteMessageRecord } from '@/data/records/customer';
import { siteMessagesSelector } from '@/data/selectors/session';
import { useAnalytics } from '@/integrations/analytics';
import { openOutsideUrl } from '@/platform/openOutsideUrl';

import { BannerSlider } from './BannerSlider';

/** Height of a text banner, unless its text needs more. */
export const MIN_BANNER_HEIGHT = 60;
/** Image banners are this much wider than high. */
const IMAGE_RATIO = 2.4;
const BUTTON_ROW_HEIGHT = 70;
const NO_MESSAGES: SiteMessageRecord[] = [];

interface RotatingBannersProps {
  /** Site messages that carry all of these are shown. */
  topics?: readonly string[];
  /** Shown first, whatever their topics. */
  extraSiteMessages?: SiteMessageRecord[];
  isImage?: boolean;
  style?: StyleProp<ViewStyle>;
  sliderStyle?: StyleProp<ViewStyle>;
}

/** The back end's messages for a screen, one after another. */
export function RotatingBanners({ topics, extraSiteMessages = NO_MESSAGES, ...look }: RotatingBannersProps) {
  const siteMessages = useSelector(siteMessagesSelector);

  // Screens write their topics in place: a new list of the same names changes nothing.
  const topicNames = topics?.join();
  const banners = useMemo(() => {
    const names = topicNames?.split(',');
    const isWanted = (message: SiteMessageRecord) => {
      const carried = String(message.topics).split(',');
      return names?.every((name) => carried.includes(name));
    };
    return [...extraSiteMessages, ...siteMessages.filter(isWanted)];
  }, [extraSiteMessages, siteMessages, topicNames]);

  if (!banners.length) return null;
  // Other messages start anew, with room of their own.
  const texts = banners.map(({ message }) => message).join();
  return <Banners key={texts} banners={banners} topicNames={topicNames} {...look} />;
}

type BannersProps = Pick<RotatingBannersProps, 'isImage' | 'style' | 'sliderStyle'> & {
  banners: SiteMessageRecord[];
  topicNames?: string;
};

function Banners({ banners, topicNames, isImage = false, style, sliderStyle }: BannersProps) {
  const { trackEvent } = useAnalytics();
  const [measuredWidth, setMeasuredWidth] = useState<number>();
  const [tallestSlide, setTallestSlide] = useState(0);

  const margin = Number(StyleSheet.flatten(style)?.marginHorizontal ?? 0);
  // Behind another screen the banners are 0 wide: measured like that, a text would stand as high as a tower.
  const width = measuredWidth || SCREEN_WIDTH - 2 * margin;
  const jsonImgHeight = jsonImageHeight(width);
  const height = Math.round(
    Math.max(
      isImage ? width / IMAGE_RATIO : MIN_BANNER_HEIGHT,
      banners.some(isJsonMessage) ? jsonImgHeight + BUTTON_ROW_HEIGHT : 0,
      tallestSlide,
    ),
  );

  const renderSlides = useCallback(() => {
    const measure = ({ nativeEvent }: LayoutChangeEvent) =>
      setTallestSlide((tallest) => Math.max(tallest, nativeEvent.layout.height));
    return banners.map((siteMessage, index) => (
      <View key={`${siteMessage.id}-${index}`} onLayout={measure}>
        <SiteMessage
          siteMessage={siteMessage}
          width={width}
          height={height}
          jsonImgHeight={jsonImgHeight}
          onAnchorPress={(_, link) => {
            const bannerTopics = topicNames?.split(',');
            trackEvent({
              eventName: 'BANNER_CLICKED',
              properties: { bannerTopics, bannerIndex: index, link },
            });
            if (link) openOutsideUrl(link);
          }}
        />
      </View>
    ));
  }, [banners, width, height, jsonImgHeight, topicNames, trackEvent]);

  return (
    <View
      testID={testIds.ROTATING_BANNERS.component}
      style={style}
      onLayout={({ nativeEvent }) => setMeasuredWidth(Math.round(nativeEvent.layout.width))}
    >
      <BannerSlider
        autoplayTimeout={4}
        renderComponent={renderSlides}
        width={width}
        style={[{ height }, sliderStyle]}
      />
    </View>
  );
}
