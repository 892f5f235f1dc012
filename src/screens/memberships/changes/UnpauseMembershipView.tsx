/*
 * Shows a notice about a pause and, after a confirmation, sends the request that ends it. The
 * parent passes the message ready-made. The notice's button opens the sheet, `resume` closes it
 * after a success, and `stayPaused` or a dismissal closes it without sending anything.
 */
import { useState } from 'react';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { useUnpauseMembership } from '@/data/queries/memberships';
import { useAnalytics } from '@/integrations/analytics';
import { strings } from '@/text/strings';

import { MembershipSheet } from './MembershipSheet';
import { NoticeBox } from './NoticeBox';

const texts = strings.UNPAUSE_MEMBERSHIP_VIEW;

/** While a pause of Pro+ is booked or running: its dates, and the way to end it. */
export function UnpauseMembershipView({ message }: { message: string }) {
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const [isAsking, setIsAsking] = useState(false);
  // `isRunning` disables the notice's button besides those of the sheet: the sheet can be
  // dismissed while the request is on its way, and must not be opened for a second one.
  const { run, isRunning } = useUnpauseMembership();

  const ask = () => {
    trackEvent({ eventName: 'PRO_PLUS_DASHBOARD_RESUME_MEMBERSHIP_TAP' });
    setIsAsking(true);
  };
  // Has the same effect on the sheet as `onDismiss`, but tracks the refusal as well.
  const stayPaused = () => {
    trackEvent({ eventName: 'PRO_PLUS_RESUME_CONFIRMATION_CANCEL' });
    setIsAsking(false);
  };
  // The event goes out before the request, so it counts taps and not successes. If `report`
  // returns a falsy value the question stays up, and its buttons work again for another try.
  const resume = async () => {
    trackEvent({ eventName: 'PRO_PLUS_RESUME_CONFIRMATION_TAP' });
    if (report(await run({ membershipType: 'plenivoProPlus' }))) setIsAsking(false);
  };

  return (
    <>
      <NoticeBox
        icon={svgIcons.CHECK_ROUND}
        title={texts.title}
        message={message}
        buttonTitle={texts.resumeMembershipBtn}
        disabled={isRunning}
        onPress={ask}
      />
      <MembershipSheet
        isVisible={isAsking}
        icon={svgIcons.PRO_PLUS}
        iconSize={80}
        title={texts.confirmationTitle}
        onDismiss={() => setIsAsking(false)}
        buttons={
          <>
            <Button
              large
              secondary
              title={texts.confirmationCancel}
              disabled={isRunning}
              onPress={stayPaused}
            />
            <Button large title={texts.confirmationCTA} disabled={isRunning} onPress={resume} />
          </>
        }
      >
        <Text type="P3_SLH" textAlign="center">
          {texts.confirmationDescription}
        </Text>
      </MembershipSheet>
    </>
  );
}
