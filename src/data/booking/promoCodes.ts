import { set } from 'date-fns';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { operations } from '@/data/api/operations';
import { typedRequest } from '@/data/api/typedRequest';
import { typedMutation } from '@/data/queries/typedQuery';
import { ValidatePromotionsCodes } from '@/data/records/booking';
import { strings } from '@/text/strings';

import type { BookingChoices } from './useBookingFlow';
import { useBookingFlow } from './useBookingFlow';

const { validatePromotionsCodes } = operations.booking;

/** What decides whether a code holds. */
const termsOf = ({
  promotionsCodes,
  serviceCode,
  selectedDate,
  isPvProPlusMembershipOptIn,
}: BookingChoices) => ({
  promotionsCodes,
  serviceCode,
  selectedDate,
  isPvProPlusMembershipOptIn,
});

const questionOf = (terms: ReturnType<typeof termsOf>, ...newCodes: string[]) => ({
  promosCodes: [...terms.promotionsCodes, ...newCodes],
  serviceCode: terms.serviceCode ?? '',
  // Midnight here may still be the day before where the salon is.
  appointmentDate: set(terms.selectedDate, { hours: 12, minutes: 0, seconds: 0, milliseconds: 0 }),
  membershipCode: terms.isPvProPlusMembershipOptIn ? 'plenivoProPlus' : undefined,
});

const useValidation = typedMutation(validatePromotionsCodes, ValidatePromotionsCodes);

/** Adds a typed code to the booking if the back end accepts it. An empty one, or one that is there, sends nothing. */
export function useValidatePromoCode() {
  const { run, isRunning } = useValidation();
  const [errorMessage, setErrorMessage] = useState<string>();
  // A late answer must not put its code into whatever is booked next.
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  async function validate(typed: string, onValid?: () => void) {
    const code = typed.trim().toUpperCase();
    const flow = useBookingFlow.getState();
    if (!code || flow.promotionsCodes.includes(code)) return;

    const { result } = await run(questionOf(flow, code));
    if (!isShown.current) return;
    if (!result) return setErrorMessage(strings.COMMON.error);
    const refusal = result.invalidCodes.find(({ promoCode }) => promoCode.toUpperCase() === code);
    setErrorMessage(refusal && (refusal.errorMessage || strings.COMMON.error));
    if (refusal) return;
    flow.addPromotionCode(code);
    onValid?.();
  }

  return { validate, errorMessage, isLoading: isRunning };
}

/** Drops the codes that no longer hold whenever the booking changes. While it can't be asked, they stay. */
export function useRevalidatePromoCodes(onRemove: (messages: string[]) => void) {
  const terms = useBookingFlow(useShallow(termsOf));
  const report = useEffectEvent(onRemove);

  useEffect(() => {
    if (!terms.promotionsCodes.length) return;
    let isLatest = true;
    typedRequest(validatePromotionsCodes, ValidatePromotionsCodes, questionOf(terms))
      .then(({ invalidCodes }) => {
        if (!isLatest || !invalidCodes.length) return;
        useBookingFlow.getState().popAllPromotionsCodes(invalidCodes.map(({ promoCode }) => promoCode));
        report(invalidCodes.map(({ errorMessage }) => errorMessage));
      })
      .catch(() => {});
    return () => void (isLatest = false);
  }, [terms]);
}
