/*
 * Checks the home tab and the Visit us tab by calling their answers directly for the accounts of
 * one demo world. Each answer is parsed with its Zod schema first, so a section of the wrong shape
 * fails the test that asked for it. The tests share the world and the last two change accounts in
 * it, so a test that looks at everybody belongs before them.
 */
import { z } from 'zod';

import { DashboardSection, TRSDashboardSection } from '@/data/records/dashboard';

import type { Account } from '../customers/accounts';
import type { Call } from '../server/answer';
import { startWorld } from '../server/world';
import { subscriptionsRecord } from '../subscriptions/records';

import { dashboardAnswers } from './answers';
import { countTowardsReward } from './rewards';

const world = startWorld('dashboard');
/**
 * Compares by identity: the world's own guest is the one account that counts as signed out.
 */
const callOf = (account: Account): Call => ({
  world,
  account,
  isSignedIn: account !== world.guest,
  token: '',
  sent: {},
  query: {},
});
const homeOf = (account: Account) =>
  z.array(DashboardSection).parse(dashboardAnswers['/getDashboardSections'](callOf(account)));
const visitUsOf = (account: Account) =>
  z.array(TRSDashboardSection).parse(dashboardAnswers['/getTRSDashboardSections'](callOf(account)));

it('shows every kind of section, banner and offer to somebody, and asks one customer for a review', () => {
  const sections = world.accounts.flatMap(homeOf);
  // With flatMap, pick may return one string or a list, and an empty list adds nothing to the
  // count.
  const kinds = (pick: (section: DashboardSection) => string | string[]) =>
    new Set(sections.flatMap(pick)).size;

  expect(kinds(({ code }) => code)).toBe(DashboardSection.options.length);
  // Four tiers have a banner each, and auto-deliveries share the premier one, which makes 5.
  expect(
    kinds(({ code, data }) => (code === 'membership-banner' ? data.map((one) => one.membershipType) : [])),
  ).toBe(5);
  expect(kinds(({ code, data }) => (code === 'membership-upsell' ? data.membershipSuggestion : []))).toBe(4);
  expect(sections.filter(({ code }) => code === 'trs-review')).toHaveLength(1);
});

it('offers nobody a fee that she paid, nor what is no longer sold', () => {
  const { orders } = world.findAccount('longtime@velmora.example')!;
  const unsold = ['ts_cancel_fee', 'everyday-shampoo'];
  // Proves that she did order both, or the loop at the end could pass without testing anything.
  expect(orders.flatMap(({ items }) => items.map(({ code }) => code))).toEqual(
    expect.arrayContaining(unsold),
  );
  const offered = world.accounts
    .flatMap(homeOf)
    .flatMap(({ code, data }) =>
      code === 'must-haves' || code === 'shop-bundles' ? data.map((one) => one.code) : [],
    );
  for (const code of unsold) expect(offered).not.toContain(code);
});

it('has a Visit us tab for everybody', () => {
  for (const account of world.accounts) expect(visitUsOf(account).length).toBeGreaterThan(2);
});

it('shows the same way to her next reward on the home tab and with her memberships', () => {
  const account = world.findAccount('plus@velmora.example')!;
  // The expected numbers fit a start at 62.50 with 25 of credit: 50.25 more makes 112.75, which
  // earns one reward of 10 and leaves 12.75 towards the next.
  countTowardsReward(account, 50.25);
  const home = homeOf(account).find(({ code }) => code === 'loyalty-section')!.data;
  const { membershipDetails, plenivoPlusMembership } = subscriptionsRecord(account, world.now());
  expect(home).toMatchObject({ currentSpend: 12.75, balanceCredit: 35 });
  expect(membershipDetails.loyaltyDetails).toMatchObject({ current_spend: 12.75, balance_credit: 35 });
  expect(plenivoPlusMembership).toMatchObject({
    newPerks: expect.arrayContaining([expect.objectContaining({ title: 'Rewards', balance: 12.75 })]),
  });
});

it('leads with open visits, then with the last paid one, then with an invitation', () => {
  const account = world.findAccount('pro@velmora.example')!;
  const { salonFile } = account;
  // Asks anew at each call, because the visits change between the checks. For a signed-in customer
  // the first section is closest-appointment.
  const hero = () => visitUsOf(account)[0]!.data;
  expect(hero()).toMatchObject({ type: 'upcoming-appointments' });
  // Drops the visits without an end, so no open one is left to take the lead.
  salonFile.visits = salonFile.visits.filter(({ end }) => end);
  expect(hero()).toMatchObject({ type: 'last', appointment: { id: 100305 } });
  salonFile.visits = salonFile.visits.filter(({ end }) => end !== 'CHARGED');
  expect(hero()).toMatchObject({ type: 'explore-trss' });
});
