/*
 * Shows a portrait with a heading and below it a card for each podcast episode, the list being
 * picked once by platform when the module loads. Each card hands its link to one shared handler,
 * which reports the event and opens the link in the web view screen. The cards themselves thus
 * know nothing of analytics or navigation.
 */
import { StyleSheet, View } from 'react-native';

import founder from '@/assets/images/founder.webp';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { PODCAST_WEBVIEW_SCREEN } from '@/navigation/routes';
import { IS_IOS } from '@/text/constants';
import { PODCAST_LINKS } from '@/text/podcasts';
import { strings } from '@/text/strings';

const texts = strings.PODCASTS;

/** All but the last are in a directory that only iPhones can play from. */
const EPISODES = IS_IOS ? PODCAST_LINKS : PODCAST_LINKS.slice(-1);

/**
 * Off iOS, slice(-1) leaves at most one card. The titles serve as React keys, so no two episodes
 * may share one.
 */
export function Podcasts() {
  const { trackEvent } = useAnalytics();
  // The event is not awaited, so opening the podcast doesn't wait for analytics.
  const openPodcast = (podcastUrl: string) => {
    trackEvent({ eventName: 'APPOINTMENT_HAPPINING_PODCAST_LISTEN' });
    go(PODCAST_WEBVIEW_SCREEN, { podcastUrl });
  };
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Image source={founder} style={styles.portrait} />
        <View style={styles.texts}>
          <Text type="P1_B" role="heading">
            {texts.founderInfoTitle}
          </Text>
          <Text type="P2_SLH" color={Colors.textColor3} style={styles.subtitle}>
            {texts.founderInfoSubTitle}
          </Text>
        </View>
      </View>
      {EPISODES.map((podcast) => (
        <PodcastItem key={podcast.title} podcast={podcast} openPodcast={openPodcast} />
      ))}
    </View>
  );
}

interface PodcastItemProps {
  /**
   * Derives the type from the list itself, so a changed entry is checked here by the compiler
   * without a second definition.
   */
  podcast: (typeof PODCAST_LINKS)[number];
  openPodcast: (link: string) => void;
}

/**
 * Cover and button do the same thing. The cover carries the title as its label, since a picture
 * alone gives a screen reader nothing to say.
 */
export function PodcastItem({ podcast: { title, subTitle, image, link }, openPodcast }: PodcastItemProps) {
  const open = () => openPodcast(link);
  return (
    <Card noShadow style={[styles.row, styles.card]}>
      <TouchableOpacity role="button" accessibilityLabel={title} onPress={open}>
        <Image source={image} style={styles.cover} />
      </TouchableOpacity>
      <View style={styles.texts}>
        <Text type="P1_B">{title}</Text>
        <Text type="P2_SLH">{subTitle}</Text>
        <Button
          title={texts.LISTEN_NOW_BTN}
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={open}
        />
      </View>
    </Card>
  );
}

/**
 * A radius of 48 is half of 96 and makes the portrait a circle. The texts take the width that the
 * picture leaves, so long ones wrap within the row.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.lg, paddingTop: spacing.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  texts: { flex: 1, gap: spacing['4xs'] },
  portrait: { width: 96, height: 96, borderRadius: 48 },
  subtitle: { fontSize: 10, lineHeight: 13 },
  card: { padding: spacing.lg },
  cover: { width: 92, height: 92, borderRadius: borderRadius.sm },
  button: { width: 130, minHeight: 36 },
  buttonText: { fontSize: 10 },
});
