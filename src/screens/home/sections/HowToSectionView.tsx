import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { LinearGradient } from '@/components/LinearGradient';
import { ScreenSection } from '@/components/ScreenSection';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import type { VideoPlayerHandle } from '@/components/VQVideoPlayer';
import { VQVideoPlayer } from '@/components/VQVideoPlayer';
import { borderRadius, ColorAlpha, Colors, spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';
import { useAnalytics } from '@/integrations/analytics';
import { strings } from '@/text/strings';

import { CardRow } from './CardRow';

type Tutorial = SectionData<'how-to'>[number];

/** Keeps the white title legible on any cover. */
const HOW_TO_SECTION_CARD_GRADIENT = [`${Colors.uiColor9}00`, `${Colors.uiColor9}${ColorAlpha[70]}`] as const;

export function HowToSectionView({ data }: { data: Tutorial[] }) {
  const { trackEvent, trackLegacyEvent } = useAnalytics();
  const [videoUrl, setVideoUrl] = useState('');
  const player = useRef<VideoPlayerHandle>(null);
  useEffect(() => {
    if (videoUrl) player.current?.show();
  }, [videoUrl]);

  const play = ({ title, videoUrl: address }: Tutorial) => {
    trackEvent({ eventName: 'DASHBOARD_HOW_TO_SECTION_ITEM_TAP', properties: { itemTitle: title } });
    trackLegacyEvent({ event: 'DASHBOARD_HOW_TO_SECTION_ITEM_TAP', eventParams: [title] });
    setVideoUrl(address);
  };

  return (
    <ScreenSection {...strings.DASHBOARD_HOW_TO_SECTION} noContentPadding>
      <CardRow>
        {data.map((tutorial) => (
          <HowToSectionCard key={tutorial.title} {...tutorial} onTap={() => play(tutorial)} />
        ))}
      </CardRow>
      <VQVideoPlayer key={videoUrl} ref={player} url={videoUrl} onClose={() => setVideoUrl('')} />
    </ScreenSection>
  );
}

const HowToSectionCard = ({ title, subtitle, videoThumb, onTap }: Tutorial & { onTap: () => void }) => (
  <TouchableOpacity role="button" style={styles.card} onPress={onTap}>
    <Image
      source={{ uri: videoThumb }}
      defaultSource={images.ITEM_PLACEHOLDER}
      resizeMode="cover"
      style={styles.cover}
    />
    <LinearGradient colors={HOW_TO_SECTION_CARD_GRADIENT} locations={[0.4, 1]} style={styles.texts}>
      <Text type="H4_KAPRA" color={Colors.uiColor1} numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text
        type="P2_B"
        color={`${Colors.uiColor1}${ColorAlpha[70]}`}
        numberOfLines={1}
        style={styles.subtitle}
      >
        {subtitle}
      </Text>
    </LinearGradient>
  </TouchableOpacity>
);

const SIZE = { width: 160, height: 240 };

const styles = StyleSheet.create({
  card: { ...SIZE, borderRadius: borderRadius.md, overflow: 'hidden' },
  cover: SIZE,
  texts: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', gap: spacing['4xs'], padding: spacing.sm },
  title: { lineHeight: 28 },
  subtitle: { textTransform: 'uppercase' },
});
