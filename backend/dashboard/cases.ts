/*
 * Gives a sample call for each of three dashboard requests, with the Zod schema that its answer
 * has to fit; both section lists need at least one entry.
 */
import { z } from 'zod';

import { DashboardSection, TRSDashboardSection } from '@/data/records/dashboard';

import type { CasesOf } from '../server/case';

export const dashboardCases: CasesOf<'dashboard'> = {
  getDashboardSections: {
    as: 'plus',
    sends: { lat: 40.74, long: -73.99 },
    gives: z.array(DashboardSection).min(1),
  },
  getDashboardHeroImages: { gives: z.object({ heroImages: z.array(z.string()).optional() }) },
  getTRSDashboardSections: { as: 'pro', sends: null, gives: z.array(TRSDashboardSection).min(1) },
};
