import { useUserData } from '@/data/queries/customer';

/** Members of a salon see one price where others see two. */
export function useIsMember() {
  const { userData } = useUserData();
  return Boolean(userData?.isPlenivoProPlus || userData?.isPlenivoPro);
}
