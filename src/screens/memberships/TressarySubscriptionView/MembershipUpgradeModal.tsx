import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { ModalCard } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { strings } from '@/text/strings';

import { TierIcon } from '../kit/TierIcon';

const texts = strings.MEMBERSHIP_UPGRADE_MODAL;

export const MembershipUpgradeModal = ({ closeModal }: { closeModal: () => void }) => (
  <ModalCard
    label={texts.title}
    isEasilyClosed
    closeLabel={texts.notNowAccessibilityLabel}
    closeHint={texts.notNowAccessibilityHint}
    onClose={closeModal}
  >
    <TierIcon icon={svgIcons.PRO_PLUS} size={64} />
    <Text type="H2" role="heading" textAlign="center" allowFontScaling={false} style={styles.title}>
      {texts.title}
    </Text>
    <Text textAlign="center" allowFontScaling={false}>
      {texts.bodyText}
    </Text>
    <Button
      large
      title={texts.getStarted}
      accessibilityLabel={texts.confirmAccessibilityLabel}
      accessibilityHint={texts.confirmAccessibilityHint}
      onPress={closeModal}
    />
  </ModalCard>
);

const styles = StyleSheet.create({ title: { lineHeight: 24, textTransform: 'uppercase' } });
