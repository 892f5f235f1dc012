import { useQuery } from '@tanstack/react-query';

import { getAvailableBiometryType } from '@/platform/biometry';
import { BiometryCredentialsStorage } from '@/platform/biometryCredentialsStorage';

export function useAvailableBiometry() {
  const { data } = useQuery({ queryKey: ['getAvailableBiometryType'], queryFn: getAvailableBiometryType });
  return { biometry: data ?? null };
}

/** Whose turn it was last on this device. */
export function useAutoLoginWithBiometrics() {
  const { data, isLoading } = useQuery({
    queryKey: ['getLastSuccessfulEmail'],
    queryFn: BiometryCredentialsStorage.getLastSuccessfulEmail,
  });
  return { lastSuccessfulEmail: data, isLoading };
}
