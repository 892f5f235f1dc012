import { useCallback, useMemo } from 'react';
import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { positionQuery } from '@/data/api/operations/salon';
import { GetTressarysResponse } from '@/data/api/salonMappers';
import { TressaryService } from '@/data/api/services';
import { typedRequest } from '@/data/api/typedRequest';
import { filledRecord } from '@/data/records/fields';
import { TRSRegions, TRSServicePackages } from '@/data/records/salon';
import { useCustomer } from '@/data/session/useCustomer';
import { getCurrentPosition } from '@/platform/location';

import { queryOfTheStart, typedMutation, typedQuery, useOperationQuery } from './typedQuery';

const { salon } = operations;

const getTRSsLocations = async () =>
  GetTressarysResponse.mapGroupedByArea(filledRecord.parse((await TressaryService.getAllTressarys()).data));

/** All salons, with their distances where the app may know the position. */
export function useTRSLocations() {
  const { data, isLoading, isError, refetch } = useOperationQuery(salon.getTressarys, getTRSsLocations);
  const tressarys = useMemo(() => Object.values(data ?? {}).flat(), [data]);
  return { tressarys, trssGroupedByArea: data, isLoading, isError, refetch };
}

export const selectedTressary = queryOfTheStart(salon.getSelectedTressary, () =>
  TressaryService.getSelectedTressary(),
);

/** The salon that the customer has made hers, if any. */
export function useCustomerTRS() {
  const favorite = useCustomer(({ favoriteTrsCode }) => favoriteTrsCode);
  const { data, isLoading } = selectedTressary.useQuery([favorite]);
  return { tressary: data ?? undefined, isLoading };
}

interface SelectOptions {
  onSuccess?: () => void;
}

const useSelection = typedMutation(salon.setTressary, z.unknown());

/** Whatever depends on the customer's salon has its code in its key, and so follows a new choice. */
export function useSelectTRS({ onSuccess }: SelectOptions = {}) {
  const { run, isRunning } = useSelection();
  const selectTRS = async (trsCode: string, call: SelectOptions = {}) => {
    if ((await run(trsCode)).status !== 'SUCCESS') return;
    useCustomer.getState().setFavoriteTrsCode(trsCode);
    onSuccess?.();
    call.onSuccess?.();
  };
  return { selectTRS, isLoading: isRunning };
}

const usePackagesQuery = typedQuery(salon.getTRSAvailableServicePackages, TRSServicePackages);

/** The prepaid services that can still be used. */
export function useBookingFlowServicePackages() {
  const { data, isLoading, isError } = usePackagesQuery();
  const active = useMemo(() => (data ?? []).filter(({ status }) => status === 'active'), [data]);
  const getServicePackage = useCallback(
    (serviceCode: string) =>
      active.findLast(({ includedServicesCodes }) => includedServicesCodes.includes(serviceCode)),
    [active],
  );
  return {
    bookingFlowServicePackages: active,
    isBookingFlowServicePackagesLoading: isLoading,
    isBookingFlowServicePackagesError: isError,
    getServicePackage,
  };
}

const getTRSRegions = async () =>
  typedRequest(salon.getTRSRegions, TRSRegions, positionQuery(await getCurrentPosition()));

/** The salons that take bookings, by region. */
export function useTRSRegions() {
  const { data, error, isLoading, refetch } = useOperationQuery(salon.getTRSRegions, getTRSRegions);
  const refetchTRSRegions = useCallback(() => void refetch(), [refetch]);
  return {
    trsRegions: data,
    isTRSRegionsEmpty: data !== undefined && !data['All regions']?.length && !data['Closest to you']?.length,
    trsRegionsError: error,
    isTRSRegionsLoading: isLoading,
    refetchTRSRegions,
  };
}
