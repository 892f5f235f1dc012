/*
 * Confirms the move from Pro+ to Pro, sends the request and, after a success, points the current
 * route at the Pro subscription. Members who pay by Apple Pay are turned aside: no request is
 * sent, and a modal leads them to change the payment method. The texts come from
 * `toConfirmationBottomSheet`, which takes either the back end's set or the app's. The parent
 * decides whether the sheet is visible, but the Apple Pay modal is held here, so the component
 * must stay mounted after `onDismiss`.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { svgIcons } from '@/assets/svgIcons';
import { ApplePayDisabledModal } from '@/components/ApplePayDisabledModal';
import { Button } from '@/components/Button';
import { useChangePaymentMethod } from '@/components/ChangePaymentMethod';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import type { PlenivoProPlusDetails, PlenivoProPlusDowngrade } from '@/data/records/subscription';
import { downgradeMembership } from '@/data/requests/subscription';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import type { ScreenProps } from '@/navigation/parameters';
import type { SUBSCRIPTION_SCREEN } from '@/navigation/routes';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

import { MembershipSheet } from '../changes/MembershipSheet';
import { TermsLine } from '../changes/TermsLine';
import { PerksBox } from '../kit/PerksBox';

const texts = strings.PLENIVO_PRO_PLUS_DOWNGRADE_TO_PRO;

interface DowngradeToProSheetProps {
  data: PlenivoProPlusDetails;
  isVisible: boolean;
  onDismiss: () => void;
}

/** Switches from Pro+ to Pro, and turns the screen into that of the Pro membership. */
export function DowngradeToProSheet({ data, isVisible, onDismiss }: DowngradeToProSheetProps) {
  const { id, billingInfo, pause, downgrade } = data;
  const navigation = useNavigation<ScreenProps<typeof SUBSCRIPTION_SCREEN>['navigation']>();
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const { run, isRunning } = useAction(downgradeMembership);
  const [isApplePayShown, setIsApplePayShown] = useState(false);
  // `billingInfo` can be missing, hence the optional access here and in the gateway check. Without
  // it the member isn't taken for one who pays by Apple Pay, and the switch goes ahead.
  const { changePaymentMethod } = useChangePaymentMethod({
    subscriptionId: id,
    paymentProfileId: billingInfo?.paymentProfileId,
  });

  const switchToPro = async () => {
    trackEvent({ eventName: 'SWITCH_TO_PRO_CTA' });
    // Sent in addition to the usual event, so a switch during a pause is counted under both names.
    if (pause.isPaused) trackEvent({ eventName: 'SWITCH_TO_PRO_WHILE_PAUSED_CTA' });
    // Has to come before `run`, or the switch would be requested for Apple Pay members too. The
    // sheet is dismissed first, so that the modal doesn't come up over it.
    if (billingInfo?.paymentGateway === PAYMENT_GATEWAYS.applepay) {
      onDismiss();
      return setIsApplePayShown(true);
    }
    // A failure ends here with the sheet still open, so the member can try again; the route stays
    // as it is.
    if (!report(await run())) return;
    // `pause` is the value from the render in which the button was pressed, so it still tells
    // whether the membership was paused then, even if the data has changed during the request.
    if (pause.isPaused) trackEvent({ eventName: 'SWITCH_TO_PRO_WHILE_PAUSED_CONFIRM' });
    // Changes the parameters of the present route without pushing a new screen. The null clears
    // the subscription id, so the Pro+ one doesn't linger beside the new code.
    navigation.setParams({ subscriptionCode: 'plenivo-pro', subscriptionId: null });
  };

  const { title, subtitle, perks, ctaTitle, ctaSubtitle } = toConfirmationBottomSheet(downgrade);
  return (
    <>
      <MembershipSheet
        isVisible={isVisible}
        icon={svgIcons.PRO}
        iconSize={60}
        title={title}
        onDismiss={onDismiss}
        buttons={
          <>
            <Button
              large
              title={ctaTitle}
              subTitle={ctaSubtitle}
              disabled={isRunning}
              onPress={switchToPro}
            />
            <TermsLine lead={texts.termsDisclaimer} terms={texts.terms} />
          </>
        }
      >
        {subtitle !== '' && (
          <Text type="P2" textAlign="center">
            {subtitle}
          </Text>
        )}
        <PerksBox perks={perks} />
      </MembershipSheet>
      <ApplePayDisabledModal
        showModal={isApplePayShown}
        onButtonPress={changePaymentMethod}
        onCloseModal={() => setIsApplePayShown(false)}
      />
    </>
  );
}

/** The back end's own words, with the price filled in, or else the app's. */
function toConfirmationBottomSheet(downgrade: PlenivoProPlusDowngrade) {
  // The two sources aren't mixed: if the downgrade or its sheet is missing, the whole set is the
  // app's. Leaving `perks` undefined hands the choice of list to `PerksBox`.
  if (!downgrade.isAvailable || !downgrade.confirmationBottomSheet) {
    return { title: texts.title, subtitle: '', perks: undefined, ctaTitle: texts.ctaTitle, ctaSubtitle: '' };
  }
  const { confirmationBottomSheet: sheet, pvProPrice } = downgrade;
  // The spread comes first so that the two formatted texts replace the raw ones. With a price of
  // 45, a subtitle "Pay {0}" becomes "Pay 45", while the title, perks and button title pass
  // through unchanged.
  return {
    ...sheet,
    subtitle: strings.formatString(sheet.subtitle, pvProPrice),
    ctaSubtitle: strings.formatString(sheet.ctaSubtitle, pvProPrice),
  };
}
