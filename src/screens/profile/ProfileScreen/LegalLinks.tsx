import { StyleSheet, View } from 'react-native';

import { testIds } from '@/components/testIds';
import { containerStyles, spacing } from '@/components/tokens';
import { openUrl } from '@/platform/openUrl';
import { buildSettings } from '@/platform/settings';
import { strings } from '@/text/strings';

import { QuietButton } from '../QuietButton';

const texts = strings.PROFILE;

const LINKS = [
  {
    url: buildSettings.TERMS_AND_CONDITIONS_URL,
    title: texts.termsAndConditions,
    accessibilityHint: texts.termsAndConditionsHint,
    testID: testIds.PROFILE_SCREEN.termsAndConditionBtn,
  },
  {
    url: buildSettings.PRIVACY_POLICY_URL,
    title: texts.privacyPolicy,
    accessibilityHint: texts.privacyPolicyHint,
    testID: testIds.PROFILE_SCREEN.privacyPolicyBtn,
  },
].filter(({ url }) => url);

export const LegalLinks = () => (
  <View style={styles.links}>
    {LINKS.map(({ url, ...link }) => (
      <QuietButton key={link.title} {...link} onPress={() => openUrl(url)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  links: {
    ...containerStyles.centerSpacedRowContainer,
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.lg,
  },
});
