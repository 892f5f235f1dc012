/*
 * Draws three pieces of the home tab outside their usual navigation. The announcement and survey
 * screens get a hand-made `route` with the params they read, and the rewards window opens from a
 * button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { buildSettings } from '@/platform/settings';
import { AnnouncementDetailsScreen, RewardsBalanceModal, SurveyWebviewScreen } from '@/screens/home';

import { Sample } from '../Sample';

const details = {
  title: 'A new gloss is here',
  description:
    '<p>Caramel warms up <b>brown and dark blonde</b> hair.</p><ul><li>Ten minutes</li><li>Three weeks</li></ul>',
  ctaLabel: 'Read more',
  ctaUrl: `${buildSettings.WEBSITE_URL}/blog/gloss`,
  mediaId: 2,
};

/** What belongs to the home tab, though nothing on it leads there yet. */
export function Home() {
  // The window is mounted only while this is true, so each opening starts with fresh state and its
  // own onClose takes it away.
  const [isOffered, setIsOffered] = useState(false);
  return (
    <>
      <Sample title="Rewards balance, for a signed-in customer with an auto-delivery">
        <Button title="Apply rewards" onPress={() => setIsOffered(true)} />
        {isOffered && <RewardsBalanceModal onClose={() => setIsOffered(false)} />}
      </Sample>
      <Sample title="Announcement">
        <AnnouncementDetailsScreen route={{ params: { details } }} />
      </Sample>
      <Sample title="Survey">
        <View style={styles.page}>
          <SurveyWebviewScreen route={{ params: { surveyURL: `${buildSettings.WEBSITE_URL}/survey` } }} />
        </View>
      </Sample>
    </>
  );
}

/**
 * The samples sit in a scroll view, which gives its content no height to fill, so the survey page
 * needs a fixed one.
 */
const styles = StyleSheet.create({ page: { height: 480 } });
