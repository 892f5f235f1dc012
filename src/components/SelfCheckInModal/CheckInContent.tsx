import { svgIcons } from '@/assets/svgIcons';
import type { Reservation } from '@/data/records/appointment';
import { strings } from '@/text/strings';

import { CheckInForm } from './CheckInForm';
import { SelfCheckInModalInfoContent } from './SelfCheckInModalInfoContent';
import { judgeCheckIn, MINUTES_EARLY } from './checkInRules';

const texts = strings.SELF_CHECK_IN_MODAL;

const message = (iconSource: string, title: string, subtitle: string) => (
  <SelfCheckInModalInfoContent iconSource={iconSource} title={title} subtitle={subtitle} />
);

interface CheckInContentProps {
  appointments: Reservation[] | undefined;
  /** Nobody knows then whether she has one. */
  hasFailed: boolean;
  isCheckedIn: boolean;
}

/** The form, or else why there is none. */
export function CheckInContent({ appointments, hasFailed, isCheckedIn }: CheckInContentProps) {
  if (isCheckedIn) return message(svgIcons.ROUND_CHECK, texts.checkedInTitle, texts.checkedInSubtitle);
  if (hasFailed) return message(svgIcons.WARNING, texts.checkInWithColorist, strings.ERROR.GET_APPOINTMENT);
  const verdict = judgeCheckIn(appointments);
  switch (verdict.kind) {
    case 'notFound':
      return message(svgIcons.HEART_BREAK, texts.checkInWithColorist, texts.notFound);
    case 'multiple':
      return message(svgIcons.WARNING, texts.checkInWithColorist, texts.multipleAppt);
    case 'tooEarly':
      return message(
        svgIcons.CLOCK,
        texts.earlyBirdTitle,
        strings.formatString(texts.earlyBirdSubtitle, MINUTES_EARLY),
      );
    case 'tooLate':
      return message(
        svgIcons.CLOCK,
        texts.checkInWithColorist,
        strings.formatString(texts.nightOwl, verdict.minutesAgo),
      );
    case 'open':
      return <CheckInForm reservation={appointments![0]!} />;
  }
}
