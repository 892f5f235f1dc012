import { useMutation, useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { useSelector } from 'react-redux';

import { operations } from '@/data/api/operations';
import { positionQuery } from '@/data/api/operations/salon';
import { GetTressarysResponse } from '@/data/api/salonMappers';
import { TressaryService } from '@/data/api/services';
import { typedRequest } from '@/data/api/typedRequest';
import { TRSRegions, TRSServicePackages } from '@/data/records/salon';
import { useCustomer } from '@/data/session/useCustomer';
import type { RootState } from '@/data/store/state';
import { getCurrentPosition } from '@/platform/location';

import { typedQuery } from './typedQuery';

const { salon } = operations;

function useSessionQuery<Record>(key: unknown[], queryFn: () => Promise<Record>) {
  const sessionNumber = useSelector((state: RootState) => state.session.sessionNumber);
  return useQuery({ queryKey: [...key, sessionNumber], queryFn });
}

const getTRSsLocations = async () =>
  GetTressarysResponse.mapGroupedByArea((await TressaryService.getAllTressarys()).data);

/** All salons, with their distances where the app may know the position. */
export function useTRSLocations() {
  const { data, isLoading, isError, refetch } = useSessionQuery([salon.getTressarys.path], getTRSsLocations);
  const tressarys = useMemo(() => Object.values(data ?? {}).flat(), [data]);
  return { tressarys, trssGroupedByArea: data, isLoading, isError, refetch };
}

/** The salon that the customer has made hers, if any. */
export function useCustomerTRS() {
  const favorite = useCustomer(({ favoriteTrsCode }) => favoriteTrsCode);
  const { data, isLoading } = useSessionQuery(
    [salon.getSelectedTressary.path, favorite],
    TressaryService.getSelectedTressary,
  );
  return { tressary: data ?? undefined, isLoading };
}

interface SelectOptions {
  onSuccess?: () => void;
}

/** Whatever depends on the customer's salon has its code in its key, and so follows a new choice. */
export function useSelectTRS({ onSuccess }: SelectOptions = {}) {
  const { mutate, isPending } = useMutation({
    mutationFn: TressaryService.setTressary,
    onSuccess: (_, trsCode) => useCustomer.getState().setFavoriteTrsCode(trsCode),
  });
  const selectTRS = (trsCode: string, call: SelectOptions = {}) =>
    mutate(trsCode, {
      onSuccess: () => {
        onSuccess?.();
        call.onSuccess?.();
      },
    });
  return { selectTRS, isLoading: isPending };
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
  const { data, error, isLoading, isSuccess, refetch } = useSessionQuery(
    [salon.getTRSRegions.path],
    getTRSRegions,
  );
  const refetchTRSRegions = useCallback(() => void refetch(), [refetch]);
  return {
    trsRegions: data,
    isTRSRegionsEmpty: isSuccess && !data['All regions']?.length && !data['Closest to you']?.length,
    trsRegionsError: error,
    isTRSRegionsLoading: isLoading,
    refetchTRSRegions,
  };
}
