/*
 * Describes the calls that fill the dashboards with sections and hero images; the section calls
 * add a fixed field to the customer's position.
 */
import type { DashboardSection, TRSDashboardSection } from '@/data/records/dashboard';
import type { Position } from '@/platform/location';

import { get, gives, sendsNothing } from '../operation';

import { positionQuery } from './salon';

/**
 * Without a position positionQuery gives undefined, and spreading that adds nothing, so just {
 * includesColorPlus: true } or { version: 2 } is left.
 */
export const dashboardOperations = {
  getDashboardSections: get(
    '/getDashboardSections',
    (position: Position | null) => ({ ...positionQuery(position), includesColorPlus: true }),
    gives<DashboardSection[]>,
  ),
  getDashboardHeroImages: get('/getDashboardHeroImages', sendsNothing, gives<{ heroImages?: string[] }>),
  getTRSDashboardSections: get(
    '/getTRSDashboardSections',
    (position: Position | null) => ({ version: 2, ...positionQuery(position) }),
    gives<TRSDashboardSection[]>,
  ),
};
