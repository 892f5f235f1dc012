import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/components/Link';
import { Text } from '@/components/Text';
import { buildSettings } from '@/platform/settings';
import { strings } from '@/text/strings';

const texts = strings.CHECKOUT;

export const TermsAndConditionsAcceptance = memo(function TermsAndConditionsAcceptance({
  showPayNowLabel = false,
}: {
  showPayNowLabel?: boolean;
}) {
  return (
    <View>
      <Text type="P2" textAlign="center">
        {showPayNowLabel ? texts.tandcAcceptanceLabelWithPayNow : texts.tandcAcceptanceLabelWithContinue}
      </Text>
      <Text type="P2" textAlign="center" style={styles.links}>
        <Link url={buildSettings.TERMS_AND_CONDITIONS_URL} text={texts.termsAndConditions} />
        {texts.and}
        <Link url={buildSettings.PRIVACY_POLICY_URL} text={texts.privacyPolicy} />
      </Text>
    </View>
  );
});

// The links are as high as a finger needs; their words stay close to the sentence.
const styles = StyleSheet.create({ links: { lineHeight: 44, marginTop: -10 } });
