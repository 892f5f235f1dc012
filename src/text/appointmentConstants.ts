/** Values of a reservation's `status`. */
export const RESERVATION_STATUS = {
  OPEN: 'OPEN',
  SCHEDULED_BREAK: 'SCHEDULED-BREAK',
  IN_PROGRESS: 'IN-PROGRESS',
  CANCELLED: 'CANCELLED',
  NOSHOW: 'NO-SHOW',
  COMPLETED: 'COMPLETED',
  CHARGED: 'CHARGED',
} as const;

/** Values of an appointment's `currentFlowState.state`, in the order of a visit. */
export const APPOINTMENT_FLOW_STATE = {
  UNSTARTED: 'UNSTARTED',
  CHECKED_IN: 'CHECKED-IN',
  CONSULTATION: 'CONSULTATION',
  TREATMENTS: 'TREATMENTS',
  PROCESSING: 'PROCESSING',
  POST_PROCESSING: 'POST-PROCESSING',
  SERVICE_COMPLETE: 'SERVICE-COMPLETE',
} as const;

/** Values of an appointment's `currentCheckoutState`. */
export const CHECKOUT_STATE = { PRE_CHECKOUT: 'PRE_CHECKOUT', IN_CHECKOUT: 'IN_CHECKOUT' } as const;
