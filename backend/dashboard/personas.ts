/*
 * Puts demo accounts into the states that the dashboard reacts to. The helpers change the account
 * that they are given, adding a visit, a price message or a package to its salon file, and the
 * personas do their own changes in prepare.
 */
import type { Account } from '../customers/accounts';
import type { Persona } from '../customers/persona';
import { doneQuiz } from '../quiz/demo';
import { dayAfter, dayText, instantAt, salonDay } from '../salons/salonTime';
import { newVisit } from '../visits/demo';

/** Her roots were done at Union Square, with a deep conditioning. */
export function addPastVisit({ salonFile, profile }: Account, now: Date, daysAgo = 35) {
  // 11 * 60 is 11:00 in minutes. The default of 35 days is well past the 21 after which the home
  // tab suggests a refresh.
  const startsAt = instantAt(dayAfter(salonDay(now), -daysAgo), 11 * 60);
  const states = [{ state: 'SERVICE-COMPLETE' as const, since: startsAt }];
  // The id ends in a fixed 01, so 1190 gives 119001, and a second call for the same account would
  // repeat it.
  const visit = { id: profile.id * 100 + 1, salonId: 11, serviceId: 101, addOnIds: [202], startsAt, states };
  salonFile.visits.push(newVisit({ ...visit, end: 'CHARGED' }, now));
}

export function addPriceMessage({ salonFile }: Account) {
  salonFile.priceMessage = 'Save $15 on Tuesday and Wednesday mornings';
}

export function addUsedUpPackage({ salonFile }: Account, now: Date) {
  salonFile.packages.push({
    id: '3',
    name: 'All Over Package',
    expiresAt: new Date(dayText(dayAfter(salonDay(now), 45))),
    remaining: 0,
    total: 3,
    status: 'consumed',
    includedServicesCodes: ['tss_all_over'],
  });
}

export const dashboardPersonas: Persona[] = [
  {
    id: 1190,
    name: 'reviewer',
    firstName: 'Rhea',
    lastName: 'Wells',
    about: 'is asked on the home tab how her visit went',
    prepare(account, now) {
      // Two days are too few for the refresh reminder, so on the home tab this visit brings only
      // the review.
      addPastVisit(account, now, 2);
      account.salonFile.isAskedForReview = true;
    },
  },
  {
    id: 1191,
    name: 'campaign',
    firstName: 'Camille',
    lastName: 'Roy',
    about: 'sees the home tab as campaigns shape it',
    prepare({ profile }) {
      // A copy, so that replacing one of her answers leaves doneQuiz as it is.
      profile.quizAnswers.answers = { ...doneQuiz };
      profile.isQuizComplete = true;
    },
  },
];
