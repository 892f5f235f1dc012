/*
 * Shows a notice with the last day of the present tier, and a sheet in which the member confirms
 * that she wants to keep it. `UPPER_TIERS` supplies the hook, icon, texts and event names, so the
 * component needs only the tier's key. The notice's button calls `ask`, which opens the sheet;
 * from there `stay` sends the request and `leave` just closes. The one piece of local state is
 * whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { useAnalytics } from '@/integrations/analytics';
import type { DateInput } from '@/text/dates';
import { seeMyColorDateFormat } from '@/text/dates';
import { strings } from '@/text/strings';

import { withDate } from '../membershipTexts';

import { MembershipSheet } from './MembershipSheet';
import { NoticeBox } from './NoticeBox';
import type { UpperTier } from './upperTiers';
import { UPPER_TIERS } from './upperTiers';

const box = strings.CANCEL_MEMBERSHIP_DOWNGRADE_VIEW;

interface KeepMyMembershipViewProps {
  membership: UpperTier;
  expiresAt: DateInput;
  /** The back end's own words, with "{0}" for the date. */
  message?: string;
}

/** While a switch to the lower tier is pending: until when this one lasts, and the way to stay. */
export function KeepMyMembershipView({ membership, expiresAt, message }: KeepMyMembershipViewProps) {
  // `useStay` is a hook chosen by `membership`, so that prop must not change while the component
  // is mounted: another tier would put a different hook in the same place and upset React's hook
  // order.
  const { useStay, icon, texts, events } = UPPER_TIERS[membership];
  const { run, isRunning } = useStay();
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const [isAsking, setIsAsking] = useState(false);

  const ask = () => {
    trackEvent({ eventName: events.askToStay });
    setIsAsking(true);
  };
  // The sheet stays open with both buttons disabled while the request runs. It closes only if
  // `report` returns a truthy value, so after a failure the member can try again from the same
  // place.
  const stay = async () => {
    trackEvent({ eventName: events.stay });
    if (report(await run())) setIsAsking(false);
  };
  // Only the button counts as leaving: `onDismiss` closes the sheet without tracking an event.
  const leave = () => {
    trackEvent({ eventName: events.leave });
    setIsAsking(false);
  };

  const lastDay = seeMyColorDateFormat(expiresAt);
  return (
    <>
      <NoticeBox
        icon={svgIcons.INFO}
        title={withDate(box.title, lastDay)}
        message={withDate(message || strings.SUBSCRIPTION.downgradeInfo.subtitle, lastDay)}
        buttonTitle={box.keepMyMembershipBtn}
        onPress={ask}
      />
      <MembershipSheet
        isVisible={isAsking}
        icon={icon}
        iconSize={90}
        title={texts.title}
        onDismiss={() => setIsAsking(false)}
        buttons={
          <>
            <Button
              large
              title={texts.keepMembershipBtn}
              loading={isRunning}
              disabled={isRunning}
              onPress={stay}
            />
            <Button
              large
              inverseStyle
              title={texts.cancelBtn}
              disabled={isRunning}
              style={styles.leave}
              onPress={leave}
            />
          </>
        }
      >
        <Text type="P3" textAlign="center">
          {texts.subtitle}
        </Text>
      </MembershipSheet>
    </>
  );
}

const styles = StyleSheet.create({ leave: { marginTop: 0 } });
