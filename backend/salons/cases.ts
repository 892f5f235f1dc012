/*
 * Pairs salon operations with a sample request and, for most, a schema for the answer. The cases
 * marked 'pro' are those whose answers rest on a customer's own salon file.
 */
import { z } from 'zod';

import { UpcomingAppointment } from '@/data/records/appointment';
import { SalonsByRegion, ServerSalon, TRSRegions, TRSServicePackages } from '@/data/records/salon';

import type { CasesOf } from '../server/case';

/**
 * Within a mile of the Union Square salon, so /getClosestTressarys, which stops at 60 miles, has
 * something to list.
 */
const NEW_YORK = { lat: 40.74, lon: -73.99 };

export const salonCases: CasesOf<'salon'> = {
  getTressarys: { sends: NEW_YORK, gives: SalonsByRegion },
  getClosestTressarys: { sends: NEW_YORK, gives: z.object({ tressarys: z.array(ServerSalon).min(1) }) },
  getSelectedTressary: { as: 'pro', gives: z.object({ selectedTRS: ServerSalon }) },
  setTressary: { as: 'pro', sends: 'upper-west-side' },
  askColoristToAddProduct: {
    as: 'pro',
    // Taken from the account because the visit must be its own; the customer needs at least one.
    sends: ({ salonFile }) => ({ appointmentId: salonFile.visits[0]!.id, productId: 140 }),
  },
  addToWaitlist: { sends: { email: 'someone@velmora.example', zip: '10003' } },
  getTressaryInitialData: {
    as: 'pro',
    gives: z.object({
      widget: z.unknown(),
      appointments: z.array(UpcomingAppointment.extend({ _id: z.number() })).min(1),
    }),
  },
  getTRSRegions: { sends: NEW_YORK, gives: TRSRegions },
  getTRSAvailableServicePackages: { as: 'pro', gives: TRSServicePackages.min(1) },
  setUserDidReviewTRS: { as: 'pro', gives: z.object({ success: z.literal(true) }) },
};
