import { StyleSheet, View } from 'react-native';

import { DetailsSection, ShadesUsedSection } from '@/components/AppointmentSummary';
import { PaymentDetailsSection } from '@/components/PaymentDetails';
import { Colors, spacing } from '@/components/tokens';
import type { AppointmentDetailsRecord } from '@/data/records/appointment';
import { pastAppointmentDateFormatter } from '@/text/dates';

import { costOf, summaryOf } from './visitFacts';

interface VisitReceiptProps {
  record: AppointmentDetailsRecord;
  /** Below other content: names the service without its add-ons, and offers no way to the salon. */
  isBrief?: boolean;
}

/** A visit that is over: what was done, with which shades, and what it cost. It brings no side margins. */
export function VisitReceipt({ record, isBrief = false }: VisitReceiptProps) {
  const { shadesUsed, productItems, paymentDetails } = record;
  const summary = summaryOf(record);
  const addOnTreatments = isBrief ? [] : record.addOnTreatments;
  return (
    <View style={styles.receipt}>
      {isBrief && <View style={[styles.divider, styles.first]} />}
      <DetailsSection
        {...summary}
        title={pastAppointmentDateFormatter(summary.selectedDate)}
        addOnTreatments={addOnTreatments}
        noButtons={isBrief}
        hideMap
      />
      {!!shadesUsed?.length && <ShadesUsedSection shades={shadesUsed} />}
      {isBrief && <View style={styles.divider} />}
      <PaymentDetailsSection
        {...costOf(record)}
        addOnTreatments={addOnTreatments}
        paymentMethods={paymentDetails?.paymentMethods}
        hideCreditsCard
        items={productItems?.map(({ id, unit_price, qty, product, name }) => ({
          id,
          price: unit_price * qty,
          quantity: qty,
          description: product?.name || name,
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  receipt: { gap: spacing['2xl'] },
  divider: { height: 8, marginHorizontal: -spacing.lg, backgroundColor: Colors.uiColor4 },
  // The summary's title brings the space below it.
  first: { marginTop: spacing['2xl'], marginBottom: -spacing['2xl'] },
});
