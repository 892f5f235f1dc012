import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { typedRequest } from '@/data/api/typedRequest';
import { DashboardSection, TRSDashboardSection } from '@/data/records/dashboard';
import { unchecked } from '@/data/records/fields';
import { useCustomer } from '@/data/session/useCustomer';
import { getCurrentPosition } from '@/platform/location';

import { ASKED_AHEAD, typedMutation, typedQuery, useOperationQuery } from './typedQuery';

const { dashboard, salon } = operations;

const getDashboardSections = async () =>
  typedRequest(dashboard.getDashboardSections, z.array(DashboardSection), await getCurrentPosition());

/** The home tab, as the back end composes it for this customer and her salon. */
export function useDashboardSections() {
  const favorite = useCustomer(({ favoriteTrsCode }) => favoriteTrsCode);
  return useOperationQuery(dashboard.getDashboardSections, getDashboardSections, {
    ...ASKED_AHEAD,
    keyParts: [favorite],
  });
}

export const useHeroImagesQuery = typedQuery(
  dashboard.getDashboardHeroImages,
  unchecked<{ heroImages?: string[] } | null>(),
  ASKED_AHEAD,
);

const EXPLORE: TRSDashboardSection = {
  code: 'closest-appointment',
  data: { type: 'explore-trss', appointment: null },
};

async function getTRSDashboardSections() {
  const position = await getCurrentPosition();
  const sections = await typedRequest(
    dashboard.getTRSDashboardSections,
    z.array(TRSDashboardSection),
    position,
  );
  return sections.some((section) => section?.code === EXPLORE.code) ? sections : [EXPLORE, ...sections];
}

/** The Visit us tab. Where the back end names no visit, an invitation to the salons comes first. */
export const useTRSDashboardSections = () =>
  useOperationQuery(dashboard.getTRSDashboardSections, getTRSDashboardSections);

/** From then on the home tab no longer asks how her last visit went. */
export const useUserDidReviewTRS = typedMutation(
  salon.setUserDidReviewTRS,
  z.object({ success: z.boolean() }),
);
