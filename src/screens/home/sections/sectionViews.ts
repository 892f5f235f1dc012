import type { ComponentType } from 'react';

import type { DashboardSection, SectionData } from '@/data/records/dashboard';

/** What draws the section of each code. */
export type SectionViews = {
  [Code in DashboardSection['code']]: ComponentType<{ data: SectionData<Code> }>;
};
