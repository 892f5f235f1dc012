import { create } from 'zustand';

import { CustomerService } from '@/data/api/services';

interface CustomerFacts {
  id: number | null;
  favoriteTrsCode?: string;
  /** As the back end sorts its customers; "directOnly" is the one that the app treats apart. */
  omniType?: string;
  setId: (id: number) => void;
  setFavoriteTrsCode: (code: string) => void;
  fetchOmniType: () => Promise<void>;
  clear: () => void;
}

export const useCustomer = create<CustomerFacts>((set) => ({
  id: null,
  setId: (id) => set({ id }),
  setFavoriteTrsCode: (favoriteTrsCode) => set({ favoriteTrsCode }),
  fetchOmniType: async () => set({ omniType: await CustomerService.getCustomerOmniType() }),
  clear: () => set({ id: null, favoriteTrsCode: undefined, omniType: undefined }),
}));
