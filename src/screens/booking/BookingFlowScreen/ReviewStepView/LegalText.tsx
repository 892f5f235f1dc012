/*
 * Shows the legal notice with tappable links set into a translated sentence. Each link opens its
 * page through openUrl and reports a failure as a toast.
 */
import { StyleSheet } from 'react-native';

import { linkTo } from '@/components/Link';
import { Text } from '@/components/Text';
import { useShowToast } from '@/components/Toast';
import { Colors } from '@/components/tokens';
import { openUrl } from '@/platform/openUrl';
import { buildSettings } from '@/platform/settings';
import { strings } from '@/text/strings';

const texts = strings.REVIEW_STEP_VIEW;
const { TERMS_AND_CONDITIONS_URL, PRIVACY_POLICY_URL } = buildSettings;

/**
 * The elements fill the placeholders of the sentence in the order given, so a translation can move
 * them but their order here must match its numbers. They end up in an array, which is why each has
 * a key.
 */
export const LegalText = () => (
  <Text type="P2" color={Colors.textColor4}>
    {strings.formatString(
      texts.termsAndConditions,
      <LegalLink key="terms" text={strings.COMMON.terms} url={TERMS_AND_CONDITIONS_URL} />,
      <LegalLink key="privacy" text={strings.COMMON.privacyPolicy} url={PRIVACY_POLICY_URL} />,
      <LegalLink key="minors" text={texts.minorPolicy} url={TERMS_AND_CONDITIONS_URL} />,
    )}
  </Text>
);

function LegalLink({ text, url }: { text: string; url: string }) {
  const { showToast } = useShowToast();
  async function open() {
    // openUrl reports failure by its result, so a falsy value leads to the toast.
    if (!(await openUrl(url))) showToast({ type: 'ERROR', message: texts.linkError });
  }
  return (
    <Text type="P2" color={Colors.ctaColor1} style={styles.link} {...linkTo(url, open)}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
