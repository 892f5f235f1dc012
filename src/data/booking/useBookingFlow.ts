import { startOfToday } from 'date-fns';
import { z } from 'zod';
import { create } from 'zustand';

import { operations } from '@/data/api/operations';
import { typedRequest } from '@/data/api/typedRequest';
import type { AppointmentTotals } from '@/data/records/booking';
import { bookingFlowSteps, VariablePricingInfo } from '@/data/records/booking';
import type { TimeSlot } from '@/data/records/salon';
import type { TRSServiceAddon } from '@/data/records/salonService';
import type { Outcome } from '@/data/store/useSingleRun';

import { emptyMembershipCart, fillMembershipCart, forgetMembershipCart } from './membershipCart';

/** What one booking has chosen so far. */
export interface BookingChoices {
  /** Of `bookingFlowSteps`. */
  step: number;
  trsId: number | null;
  variablePricingInfo: VariablePricingInfo | null;
  /** A salon was chosen and will be stored as soon as its pricing is known. */
  isTRSLoading: boolean;
  /** A service or one of its variants. */
  serviceId: number | null;
  serviceCode: string | null;
  /** A service was chosen and will be stored as soon as its code is known. */
  isServiceLoading: boolean;
  /** Only its calendar day counts. */
  selectedDate: Date;
  selectedTimeSlot: TimeSlot | null;
  /** Those that the back end accepted for this booking. */
  promotionsCodes: string[];
  /** Null until she picks another than her default. */
  paymentMethodId: number | null;
  /** As typed; empty where she left it to the profile. */
  phone: string;
  /** As they were on screen when the booking was sent. */
  totals: AppointmentTotals | null;
  addOnTreatments: TRSServiceAddon[];
  rescheduleAppointmentId: number | null;
  editAppointmentId: number | null;
  /** Only a featured service tells. */
  includesGlintly: boolean | null;
  /** The membership is bought with this booking. */
  isPvProPlusMembershipOptIn: boolean;
  isPvProPlusLoading: boolean;
}

type MembershipOutcome = Pick<Outcome<void>, 'status'>;

interface BookingActions {
  setTRSId: (id: number) => void;
  /** Always resolves, once the service is stored or another was chosen. */
  setServiceId: (id: number) => Promise<void>;
  setSelectedDate: (date: Date) => void;
  setSelectedTimeSlot: (slot: TimeSlot) => void;
  clearTimeSlot: () => void;
  /** Ignores a name that is no step's. */
  jumpTo: (name: string) => void;
  previousStep: () => void;
  addPromotionCode: (code: string) => void;
  removePromotionCode: (code: string) => void;
  popAllPromotionsCodes: (codes: string[]) => void;
  setAddOnTreatments: (treatments: TRSServiceAddon[]) => void;
  addAddOnTreatment: (treatment: TRSServiceAddon) => void;
  removeAddOnTreatment: (id: number) => void;
  clearAddOnTreatments: () => void;
  setPaymentMethodId: (id: number) => void;
  setPhone: (phone: string) => void;
  setTotals: (totals: AppointmentTotals) => void;
  setRescheduleAppointmentId: (id: number) => void;
  setEditAppointmentId: (id: number) => void;
  setIncludesGlintly: (includesGlintly: boolean | null) => void;
  setPvProPlusMembershipOptIn: (isOptIn: boolean) => void;
  /** Not started: another change of it is under way, or the booking has ended meanwhile. */
  addPvProPlusToCart: () => Promise<MembershipOutcome>;
  removePvProPlusFromCart: () => Promise<MembershipOutcome>;
  /** The flow opens, with whatever was chosen for it beforehand. */
  begin: () => void;
  /** For an app that stayed open overnight: a day that is over has to be chosen anew. */
  forgetPastDay: () => void;
  /**
   * The flow is closing. Its choices stay on screen while it slides away, and go with `forgetAbandoned` or as soon as
   * the next booking is begun or prepared.
   */
  abandon: () => void;
  forgetAbandoned: () => void;
  reset: () => void;
}

const nothingChosen = (): BookingChoices => ({
  step: 0,
  trsId: null,
  variablePricingInfo: null,
  isTRSLoading: false,
  serviceId: null,
  serviceCode: null,
  isServiceLoading: false,
  selectedDate: new Date(),
  selectedTimeSlot: null,
  promotionsCodes: [],
  paymentMethodId: null,
  phone: '',
  totals: null,
  addOnTreatments: [],
  rescheduleAppointmentId: null,
  editAppointmentId: null,
  includesGlintly: null,
  isPvProPlusMembershipOptIn: false,
  isPvProPlusLoading: false,
});

/** The one booking that is being made. It lives in memory only. Whoever changes it tells of a failure. */
export const useBookingFlow = create<BookingChoices & BookingActions>((set, get) => {
  let isAbandoned = false;
  /** Who asks for it again meanwhile waits for the same. */
  let removal: Promise<MembershipOutcome> | undefined;
  const latestCalls = new Map<string, symbol>();

  /** Tells later whether an answer still counts: no newer call of its kind was made, and no reset. */
  function call(kind: 'salon' | 'service' | 'membership') {
    const mark = Symbol(kind);
    latestCalls.set(kind, mark);
    return () => latestCalls.get(kind) === mark;
  }

  /** For what other screens choose before they open the flow. */
  function prepare(choices: Partial<BookingChoices>) {
    get().forgetAbandoned();
    set(choices);
  }

  async function changeMembership(
    isOptIn: boolean,
    send: () => Promise<unknown>,
  ): Promise<MembershipOutcome> {
    if (get().isPvProPlusLoading) return { status: 'NOT_STARTED' };
    const isLatest = call('membership');
    set({ isPvProPlusLoading: true });
    const isDone = await send().then(
      () => true,
      () => false,
    );
    forgetMembershipCart();
    if (!isLatest()) return { status: 'NOT_STARTED' };
    set({ isPvProPlusLoading: false, ...(isDone && { isPvProPlusMembershipOptIn: isOptIn }) });
    return { status: isDone ? 'SUCCESS' : 'ERROR' };
  }

  return {
    ...nothingChosen(),

    setTRSId(trsId) {
      prepare({ isTRSLoading: true });
      const isLatest = call('salon');
      typedRequest(operations.booking.getTRSVariablePricingInfo, z.unknown(), { trsId: String(trsId) })
        .catch(() => null)
        .then((answer) => {
          if (!isLatest()) return;
          const variablePricingInfo = VariablePricingInfo.safeParse(answer).data ?? null;
          // A time that was tapped meanwhile is still one of the salon before.
          const selectedTimeSlot = trsId === get().trsId ? get().selectedTimeSlot : null;
          set({ trsId, variablePricingInfo, selectedTimeSlot, isTRSLoading: false });
        });
    },
    async setServiceId(serviceId) {
      prepare({ isServiceLoading: true });
      const isLatest = call('service');
      const serviceCode = await typedRequest(operations.booking.getServiceCode, z.string(), {
        serviceId,
      }).catch(() => null);
      if (isLatest()) set({ serviceId, serviceCode, isServiceLoading: false });
    },

    setSelectedDate: (selectedDate) => set({ selectedDate }),
    setSelectedTimeSlot: (selectedTimeSlot) => set({ selectedTimeSlot }),
    clearTimeSlot: () => set({ selectedTimeSlot: null }),

    jumpTo(name) {
      const step = bookingFlowSteps.findIndex((step) => step === name);
      if (step >= 0) set({ step });
    },
    previousStep: () => set({ step: Math.max(0, get().step - 1) }),

    addPromotionCode: (code) => set({ promotionsCodes: [...new Set([...get().promotionsCodes, code])] }),
    removePromotionCode: (code) => get().popAllPromotionsCodes([code]),
    popAllPromotionsCodes(codes) {
      const gone = codes.map((code) => code.toUpperCase());
      set({ promotionsCodes: get().promotionsCodes.filter((code) => !gone.includes(code.toUpperCase())) });
    },

    setAddOnTreatments: (addOnTreatments) => prepare({ addOnTreatments }),
    addAddOnTreatment: (treatment) => set({ addOnTreatments: [...get().addOnTreatments, treatment] }),
    removeAddOnTreatment: (id) =>
      set({ addOnTreatments: get().addOnTreatments.filter((treatment) => treatment.id !== id) }),
    clearAddOnTreatments: () => set({ addOnTreatments: [] }),

    setPaymentMethodId: (paymentMethodId) => set({ paymentMethodId }),
    setPhone: (phone) => set({ phone }),
    setTotals: (totals) => set({ totals }),
    setRescheduleAppointmentId: (rescheduleAppointmentId) => prepare({ rescheduleAppointmentId }),
    setEditAppointmentId: (editAppointmentId) => prepare({ editAppointmentId }),
    setIncludesGlintly: (includesGlintly) => set({ includesGlintly }),

    setPvProPlusMembershipOptIn(isPvProPlusMembershipOptIn) {
      if (!get().isPvProPlusLoading) set({ isPvProPlusMembershipOptIn });
    },
    addPvProPlusToCart: () => changeMembership(true, () => fillMembershipCart(get().trsId)),
    removePvProPlusFromCart() {
      const running = (removal ??= changeMembership(false, emptyMembershipCart));
      return running.finally(() => {
        if (removal === running) removal = undefined;
      });
    },

    begin() {
      get().forgetAbandoned();
      get().forgetPastDay();
    },
    forgetPastDay() {
      const { selectedDate, step } = get();
      if (selectedDate >= startOfToday()) return;
      const dateStep = bookingFlowSteps.indexOf('date');
      set({ selectedDate: new Date(), selectedTimeSlot: null, step: Math.min(step, dateStep) });
    },
    abandon() {
      isAbandoned = true;
    },
    forgetAbandoned() {
      if (isAbandoned) get().reset();
    },
    reset() {
      isAbandoned = false;
      removal = undefined;
      latestCalls.clear();
      set(nothingChosen());
    },
  };
});
