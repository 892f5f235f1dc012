/*
 * Lays out the referral pitch as one column: the title, a bar, three steps with an icon and a
 * text, and then whatever children the caller passes. The children share the column's width of at
 * most 312 points, so they line up with the steps above them.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { ReferralFirstStep, ReferralSecondStep, ReferralThirdStep } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.REFERRAL_SCREEN;

export const ReferralOffer = ({ children }: PropsWithChildren) => (
  <View style={styles.offer}>
    <Text type="H1" role="heading" textAlign="center" allowFontScaling={false}>
      {texts.title}
    </Text>
    <View style={styles.bar} />
    <ReferralStep icon={ReferralFirstStep} text={texts.step1} />
    <ReferralStep icon={ReferralSecondStep} text={texts.step2} />
    <ReferralStep icon={ReferralThirdStep} text={texts.step3} />
    {children}
  </View>
);

/**
 * The icon is hidden from screen readers, as the text beside it carries the meaning. The text
 * takes the width that the 32-point icon leaves, so a long step wraps instead of running out of
 * the row.
 */
const ReferralStep = ({ icon, text }: { icon: string; text: string }) => (
  <View style={styles.step}>
    <Image aria-hidden isLocalSvg source={icon} style={styles.icon} />
    <Text allowFontScaling={false} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  offer: { width: '100%', maxWidth: 312, alignSelf: 'center' },
  bar: {
    width: '70%',
    height: 2,
    alignSelf: 'center',
    marginVertical: spacing.lg,
    backgroundColor: Colors.textColor1,
  },
  step: { flexDirection: 'row', alignItems: 'center', marginTop: 15 },
  icon: { width: 32, height: 32, tintColor: Colors.brandColor1 },
  text: { flex: 1, marginHorizontal: spacing.xs },
});
