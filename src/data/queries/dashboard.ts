import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { typedRequest } from '@/data/api/typedRequest';
import { DashboardSection, TRSDashboardSection } from '@/data/records/dashboard';
import { unchecked } from '@/data/records/fields';
import { useCustomer } from '@/data/session/useCustomer';
import { getCurrentPosition } from '@/platform/location';

import { selectedTressary } from './salons';
import { queryOfTheStart, typedMutation, useOperationQuery } from './typedQuery';

const { dashboard, salon } = operations;

const homeSections = queryOfTheStart(dashboard.getDashboardSections, async () => {
  const position = await getCurrentPosition();
  return typedRequest(dashboard.getDashboardSections, z.array(DashboardSection), position);
});

/** The home tab, as the back end composes it for this customer and her salon. */
export function useDashboardSections() {
  const favorite = useCustomer(({ favoriteTrsCode }) => favoriteTrsCode);
  return homeSections.useQuery([favorite]);
}

const heroImages = queryOfTheStart(dashboard.getDashboardHeroImages, () =>
  typedRequest(dashboard.getDashboardHeroImages, unchecked<{ heroImages?: string[] } | null>(), undefined),
);

export const useHeroImagesQuery = heroImages.useQuery;

export function prefetchDashboard(sessionNumber: number) {
  const { favoriteTrsCode } = useCustomer.getState();
  return Promise.all([
    homeSections.prefetch(sessionNumber, [favoriteTrsCode]),
    selectedTressary.prefetch(sessionNumber, [favoriteTrsCode]),
    heroImages.prefetch(sessionNumber),
  ]);
}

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
