import { useEffect } from 'react';
import { z } from 'zod';

import { httpClient } from '@/data/api/httpClient';
import { operations } from '@/data/api/operations';
import { typedRequest } from '@/data/api/typedRequest';
import { DashboardSection, TRSDashboardSection } from '@/data/records/dashboard';
import { unchecked } from '@/data/records/fields';
import { useCustomer } from '@/data/session/useCustomer';
import { getCurrentPosition } from '@/platform/location';

import { renewQueries } from './queryCache';
import { typedMutation, typedQuery, useOperationQuery } from './typedQuery';

const { appointment, booking, dashboard, salon, shop, subscription, ticket } = operations;

/** The home tab sums up visits, orders and subscriptions, wherever in the app they are changed. */
const CHANGES_HOME = new Set<string | undefined>(
  [
    booking.bookAppointment,
    booking.bookNextAppointment,
    appointment.cancelAppointment,
    ticket.payTicketForSelfCheckout,
    shop.cancelOrder,
    subscription.updateSubscription,
    subscription.reactivateSubscription,
  ].map(({ path }) => path),
);

function renewHomeAfterChanges() {
  const watcher = httpClient.interceptors.response.use((response) => {
    if (CHANGES_HOME.has(response.config.url)) renewQueries(dashboard.getDashboardSections);
    return response;
  });
  return () => httpClient.interceptors.response.eject(watcher);
}

const getDashboardSections = async () =>
  typedRequest(dashboard.getDashboardSections, z.array(DashboardSection), await getCurrentPosition());

/** The home tab, as the back end composes it for this customer and her salon. */
export function useDashboardSections() {
  const favorite = useCustomer(({ favoriteTrsCode }) => favoriteTrsCode);
  useEffect(renewHomeAfterChanges, []);
  return useOperationQuery(dashboard.getDashboardSections, getDashboardSections, { keyParts: [favorite] });
}

export const useHeroImagesQuery = typedQuery(
  dashboard.getDashboardHeroImages,
  unchecked<{ heroImages?: string[] } | null>(),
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
