import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { svgIcons } from '@/assets/svgIcons';
import { AfterpayLogo, AfterpayPlacement } from '@/components/AfterpayPlacement';
import type { ButtonProps } from '@/components/Button';
import { Button } from '@/components/Button';
import { Loader } from '@/components/Loader';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { renewCart } from '@/data/requests/bag';
import { getThirdPartyPaymentsSettings } from '@/data/requests/settings';
import { thirdPartyPaymentsSettingsSelector } from '@/data/selectors/settings';
import { useLoading } from '@/data/store/requestStatus';
import { useNavigations } from '@/navigation/useNavigations';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

const texts = strings.PAYMENT_SELECT_MODAL;
const ids = testIds.PAYMENT_SELECT_MODAL;

interface PaymentSelectModalProps {
  total: number;
  afterpayEligible?: boolean;
  hideInfoModal: () => void;
}

/** Asks how the bag will be paid, and opens the checkout for that. Only its buttons close it. */
export function PaymentSelectModal({ total, afterpayEligible, hideInfoModal }: PaymentSelectModalProps) {
  const { settings } = useSelector(thirdPartyPaymentsSettingsSelector);
  const isLoading = useLoading(getThirdPartyPaymentsSettings);
  const isBagChanging = useLoading(renewCart);
  const { navigateToCheckoutWebview } = useNavigations();

  const option = (type: string, look: Partial<ButtonProps>) => (
    <Button
      large
      {...look}
      accessibilityLabel={look.title ?? type}
      accessibilityHint={look.title ?? type}
      testID={`${ids.paymentMethodBtn}-${look.title ?? type}`}
      onPress={() => {
        hideInfoModal();
        navigateToCheckoutWebview({ type });
      }}
    />
  );

  return (
    <Modal label={texts.title} modalVisible testID={ids.modal} containerStyle={styles.card}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text type="H2" role="heading" textAlign="center" style={styles.title}>
          {texts.title}
        </Text>
        {isLoading ? (
          <Loader />
        ) : (
          <>
            {option(PAYMENT_GATEWAYS.card, {
              title: texts.creditCard,
              image: svgIcons.PAYMENT.card,
              isLocalSvg: true,
              imageStyle: styles.cardIcon,
              style: styles.option,
            })}
            {(afterpayEligible || isBagChanging) &&
              settings?.afterpayActiveMobile &&
              option(PAYMENT_GATEWAYS.afterpay, {
                loading: isBagChanging,
                customContent: <AfterpayLogo logoType="lockup" lockupTheme="white" scale={0.85} />,
                style: [styles.option, styles.afterpay],
              })}
            {afterpayEligible && !isBagChanging && (
              <AfterpayPlacement introText={texts.payIn} amount={total} />
            )}
          </>
        )}
        <Button
          large
          secondary
          noBorders
          title={strings.BACK}
          accessibilityLabel={strings.BACK}
          accessibilityHint={strings.BACK}
          testID={ids.backBtn}
          onPress={hideInfoModal}
        />
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 330,
    maxHeight: '65%',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.uiColor1,
  },
  content: { flexGrow: 1, justifyContent: 'center', padding: spacing['2xl'], gap: spacing.sm },
  title: { marginBottom: spacing.sm },
  option: { flexDirection: 'row', gap: spacing['2xs'] },
  cardIcon: { width: 20, height: 20, tintColor: Colors.uiColor1 },
  afterpay: { paddingVertical: spacing.sm, backgroundColor: Colors.uiColor9 },
});
