import { create } from 'zustand';

import type { UtmParams } from '@/data/api/operations/customer';

interface SessionExtras {
  /** Campaign of the last link that carried one; the website's pages get it too. */
  utmParams: UtmParams | null;
  /** Personalised content by the name of its choice. */
  dyData: Record<string, unknown> | null;
  setUtmParams: (params: UtmParams) => void;
  setDyData: (data: Record<string, unknown>) => void;
  clear: () => void;
}

/** What must not outlive a run of the app. */
export const useSession = create<SessionExtras>((set) => ({
  utmParams: null,
  dyData: null,
  setUtmParams: (utmParams) => set({ utmParams }),
  setDyData: (dyData) => set({ dyData }),
  clear: () => set({ utmParams: null, dyData: null }),
}));
