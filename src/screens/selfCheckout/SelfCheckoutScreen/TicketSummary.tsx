import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/Loader';
import { PaymentDetailsSection } from '@/components/PaymentDetails';
import { SiteMessage } from '@/components/SiteMessage';
import { testIds } from '@/components/testIds';
import { borderRadius, Colors, INPUT_WIDTH, spacing } from '@/components/tokens';
import type { ReservationCart } from '@/data/records/appointment';
import { filterTotalsData } from '@/data/requests/trimAnswers';
import { strings } from '@/text/strings';

import { toCents } from '../tipRules';

import { TipSelection } from './tips/TipSelection';
import type { Tips } from './tips/useTips';
import type { TicketChanges } from './useSelfCheckoutTicket';

interface TicketSummaryProps {
  ticket: ReservationCart;
  tips: Tips;
  changes: TicketChanges;
  isBusy: boolean;
  mayTip: boolean;
}

/**
 * Tip, messages and sums. While they may be out of date they lie unseen under a spinner: the page doesn't jump, and a
 * refused code is still there.
 */
export function TicketSummary({ ticket, tips, changes, isBusy, mayTip }: TicketSummaryProps) {
  const { siteMessages = [], paymentInfo } = ticket;
  const { totals, appliedPromos, promoErrors } = paymentInfo;
  return (
    <View>
      <View aria-hidden={isBusy} style={[styles.sections, isBusy && styles.unseen]}>
        <TipSelection
          selectedTip={toCents(totals.tips ?? 0)}
          serviceCost={totals.serviceTotal}
          splitTips={totals.splitTips}
          disabled={!mayTip}
          tips={tips}
        />
        {siteMessages.length > 0 && (
          <View testID={testIds.CHECKOUT.checkoutMessages} style={styles.messages}>
            {siteMessages.map((message, index) => (
              <SiteMessage
                key={index}
                siteMessage={message}
                width={INPUT_WIDTH}
                containerStyle={[styles.message, index > 0 && styles.ruled]}
              />
            ))}
          </View>
        )}
        <PaymentDetailsSection
          // A code that was accepted leaves the field.
          key={appliedPromos?.map(({ id }) => id).join()}
          title={strings.CHECKOUT.paymentSummary}
          testID={testIds.CHECKOUT.summary}
          totals={filterTotalsData(totals)}
          paymentDetails={totals.paymentDetails}
          appliedPromos={appliedPromos}
          promoErrors={promoErrors}
          onSubmitPromo={(_, code) => changes.addPromo(code)}
          onDeletePromo={changes.removePromo}
          setCredits={changes.setCredits}
        />
      </View>
      {isBusy && <Loader style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: spacing['2xl'] },
  unseen: { opacity: 0 },
  messages: { overflow: 'hidden', borderRadius: borderRadius.md, backgroundColor: Colors.uiColor10 },
  message: { paddingVertical: spacing.sm },
  ruled: { borderTopWidth: 1, borderColor: Colors.uiColor8 },
});
