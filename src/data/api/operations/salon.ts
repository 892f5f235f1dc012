/*
 * Describes the calls about salons: finding them by position, reading and setting the selected
 * one, and the waitlist. It also holds positionQuery, which the dashboard and shop calls use to
 * put a position into the back end's spelling.
 */
import type { UpcomingAppointment } from '@/data/records/appointment';
import type { SalonsByRegion, ServerSalon, TRSRegions, TRSServicePackages } from '@/data/records/salon';
import type { Position } from '@/platform/location';

import { get, gives, post, sends, sendsNothing } from '../operation';

/** A position as the back end reads it. */
interface PositionQuery {
  lat?: number;
  /**
   * The app's Position says `long`. Passing a Position variable directly can still compile,
   * because both fields are optional, but the request would then have no `lon`.
   */
  lon?: number;
}
/**
 * Turns { lat: 40, long: -74 } into { lat: 40, lon: -74 }. The check is on the position itself, so
 * a coordinate of 0 is kept, and a missing position gives undefined and no half-filled object.
 */
export const positionQuery = (position?: Position | null): PositionQuery | undefined =>
  position ? { lat: position.lat, lon: position.long } : undefined;

export interface ProductRequest {
  appointmentId: number;
  productId: number;
}
/**
 * addToWaitlist adds waitlist_type after spreading these fields, so the fixed value wins over one
 * in the argument.
 */
export interface WaitlistSignUp {
  email: string;
  zip: string;
}
export interface SalonTabStart {
  widget?: unknown;
  appointments?: (UpcomingAppointment & { _id: number })[];
}

/**
 * The void in the argument type lets callers leave the position out altogether.
 */
const getTressarys = get('/getTressarys', sends<PositionQuery | void>, gives<SalonsByRegion>);

/**
 * setTressary takes the bare code and wraps it as { trsCode }. The answer of getSelectedTressary
 * may lack selectedTRS, so handle having no salon.
 */
export const salonOperations = {
  getTressarys,
  getClosestTressarys: get(
    '/getClosestTressarys',
    sends<PositionQuery | void>,
    gives<{ tressarys: ServerSalon[] }>,
  ),
  getSelectedTressary: get('/getSelectedTressary', sendsNothing, gives<{ selectedTRS?: ServerSalon }>),
  setTressary: post('/setSelectedTressary', (trsCode: string) => ({ trsCode }), gives<void>),
  askColoristToAddProduct: post('/askColoristToAddProduct', sends<ProductRequest>, gives<void>),
  addToWaitlist: post(
    '/addToWaitlist',
    (signUp: WaitlistSignUp) => ({ ...signUp, waitlist_type: 'tressary' }),
    gives<void>,
  ),
  getTressaryInitialData: get('/getTressaryInitialData', sendsNothing, gives<SalonTabStart>),
  getTRSRegions: get('/getTRSRegions', sends<PositionQuery | void>, gives<TRSRegions>),
  getTRSAvailableServicePackages: get(
    '/getTRSAvailableServicePackages',
    sendsNothing,
    gives<TRSServicePackages>,
  ),
  setUserDidReviewTRS: post('/setUserDidReviewTRS', sendsNothing, gives<{ success: boolean }>),
};
