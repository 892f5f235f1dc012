/*
 * Shows three parts of the checkout with fixed data: a paid salon visit, a subscription line and
 * the payment form. The amounts are written out by hand, and submitting the form does nothing.
 */
import { CheckoutForm } from '@/components/CheckoutForm';
import { NextShipmentProductItem } from '@/components/OrderProduct';
import { PaymentDetailsSection } from '@/components/PaymentDetails';
import { strings } from '@/text/strings';

import { Sample } from '../Sample';

/**
 * The totals are not worked out here, so they must be kept in step by hand: 90 for services and 18
 * for the item give 108, then 108 - 5 + 18 + 1.44 = 122.44. The item's 18 thus counts once, though
 * its quantity is 2.
 */
export function Checkout() {
  return (
    <>
      <Sample title="A salon visit, paid">
        <PaymentDetailsSection
          noEditable
          service={{ name: 'Roots', price: 65 }}
          addOnTreatments={[{ name: 'Gloss' }]}
          items={[{ id: 1, description: 'Silk Repair Mask', quantity: 2, price: 18, previousPrice: 20 }]}
          appliedPromos={[{ id: 1, code: 'glow5', displayName: '$5 off', displayAmount: 5 }]}
          totals={{ serviceTotal: 90, subtotal: 108, discount: 5, tip: 18, tax: 1.44, total: 122.44 }}
          paymentMethods={[
            { ccType: 'American Express', displayName: 'American Express 0005' },
            { paymentGateway: 'paypal', displayName: 'PayPal' },
          ]}
        />
      </Sample>
      <Sample title="A line of a subscription">
        <NextShipmentProductItem
          isLast
          product={{
            qty: 1,
            price: 33.99,
            frequency: 6,
            colorEditable: true,
            product: {
              product_id: 1,
              name: 'Chestnut Brown',
              product_type: 'color_kit',
              product_type_display_name: 'Color Kit',
              doorDashEligible: true,
            },
          }}
        />
      </Sample>
      <Sample title="Paying in the salon">
        <CheckoutForm
          selectAddress
          buttonTitle={strings.CHECKOUT.payNow}
          buttonHint={strings.CHECKOUT.payNowHint}
          onSubmit={() => {}}
        />
      </Sample>
    </>
  );
}
