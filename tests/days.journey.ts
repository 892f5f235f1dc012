import {
  chooseService,
  chooseTime,
  continueFromDate,
  flowOf,
  manage,
  openDates,
  openReview,
  SUNDAY_MORNING,
  times,
} from './bookingPage';
import { exactButton } from './controls';
import { expect, leaveAndReturn, openAs, test } from './world';

test.describe('in Tokyo', () => {
  test.use({ timezoneId: 'Asia/Tokyo' });

  test('a visit is on the salon’s day, and an edit keeps it there', async ({ page, world }) => {
    await world.startAt(SUNDAY_MORNING);
    // 4:30 pm in New York, and the next morning here.
    await world.moveVisit(100204, { start: '2026-12-23T21:30:00Z' });
    await openAs(page, 'plus', '/appointment?appointmentId=100204');
    await expect(page.getByText('ON DECEMBER 23, 2026')).toBeVisible();
    await manage(page, 'Edit Service');
    await expect(flowOf(page).getByText('Wednesday, Dec 23rd')).toBeVisible();
    await chooseService(page, 'All Over Color');
    await expect(page.getByText('Dec 23, 2026 - 4:30 pm')).toBeVisible();
  });
});

test('an app that stayed open for days knows which day it is', async ({ page, world }) => {
  await world.startAt(SUNDAY_MORNING);
  await openReview(page);
  await page.clock.setSystemTime('2026-12-25T13:00:00Z');
  await leaveAndReturn(page);
  await expect(flowOf(page).getByText('Fri, Dec 25, 2026')).toBeVisible();
  await expect(exactButton(page, 'DEC 25 - 31')).toBeVisible();
  await times(page).first().click();
  await continueFromDate(page);
  await expect(flowOf(page).getByText(/^Dec 25, 2026/)).toBeVisible();

  await page.goto('/');
  await expect(page.getByRole('heading', { name: /^Welcome/ })).toBeVisible();
  const readsOfHome = async () => (await world.calls('/getDashboardSections')).length;
  const before = await readsOfHome();
  await page.clock.setSystemTime('2026-12-28T13:00:00Z');
  await leaveAndReturn(page);
  await expect.poll(readsOfHome).toBe(before + 1);
});

test('a date step that is open at midnight still offers times', async ({ page, world }) => {
  await world.startAt(SUNDAY_MORNING);
  await openDates(page);
  await exactButton(page, 'Next week').click();
  await expect(times(page).first()).toBeVisible();
  await page.clock.setSystemTime('2026-12-21T13:00:00Z');
  await chooseTime(page, '29 December', '3:00 pm');
  await continueFromDate(page);
  await expect(flowOf(page).getByText(/^Dec 29, 2026/)).toBeVisible();
});

test('a new day without network leaves a booking as it is, but for the times of the day before', async ({
  page,
  context,
  world,
}) => {
  await world.startAt(SUNDAY_MORNING);
  await openDates(page);
  await exactButton(page, 'Next week').click();
  await expect(times(page).first()).toBeVisible();
  await context.setOffline(true);
  await page.clock.setSystemTime('2026-12-21T13:00:00Z');
  await leaveAndReturn(page);
  await expect(flowOf(page)).toContainText(/Union Square.*Oops, something went wrong/);
  await expect(times(page)).toHaveCount(0);
  await context.setOffline(false);
  await expect(times(page).first()).toBeVisible();
});
