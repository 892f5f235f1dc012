import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

const texts = strings.REWARDS_BALANCE_MODAL;

interface ApplyRewardsConfirmationProps {
  title: string;
  loading: boolean;
  onConfirmTap: () => void;
  onCancelTap: () => void;
}

export const ApplyRewardsConfirmation = ({
  title,
  loading,
  onConfirmTap,
  onCancelTap,
}: ApplyRewardsConfirmationProps) => (
  <Message title={title} description={texts.description}>
    <Button large title={texts.confirmBtn} disabled={loading} onPress={onConfirmTap} />
    <Button large secondary title={texts.cancelBtn} disabled={loading} onPress={onCancelTap} />
  </Message>
);

interface ApplyRewardsSuccessProps {
  nextShipmentDate?: string;
  onConfirmTap: () => void;
  onLinkTap: () => void;
}

export function ApplyRewardsSuccess({ nextShipmentDate, onConfirmTap, onLinkTap }: ApplyRewardsSuccessProps) {
  const { title, description, confirmBtn, linkBtn } = texts.APPLY_REWARDS_SUCCESS;
  const day = formatDate(nextShipmentDate, 'MONTH_DAY_ORDINAL_FORMAT');
  return (
    <Message title={title} description={day && strings.formatString(description, day)}>
      <Button large title={confirmBtn} onPress={onConfirmTap} />
      <TouchableOpacity role="button" onPress={onLinkTap}>
        <Text type="P3_SLH" textAlign="center">
          <Text type="P3_SLH" color={Colors.ctaColor1} style={styles.underlined}>
            {linkBtn.underline}
          </Text>
          {linkBtn.regular}
        </Text>
      </TouchableOpacity>
    </Message>
  );
}

const Message = ({
  title,
  description,
  children,
}: PropsWithChildren<{ title: string; description: string }>) => (
  <View style={styles.message}>
    <Image isLocalSvg source={svgIcons.DOLLAR} style={styles.icon} />
    <Text type="H2" role="heading" textAlign="center">
      {title}
    </Text>
    {description !== '' && (
      <Text type="P3_SLH" textAlign="center">
        {description}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  message: { gap: spacing.md },
  icon: { width: 64, height: 64, alignSelf: 'center', tintColor: Colors.ctaColor1 },
  underlined: { textDecorationLine: 'underline' },
});
