/*
 * Lets a member pick how many billing cycles to skip, and provides the hook that sends the pause
 * request. The sheet itself sends nothing: it hands the chosen number to `onConfirm`, where the
 * caller can plug in `pause` from `usePause`. Choices, rules and texts come from `pauseData`, with
 * fallbacks for what it lacks. The chosen number is kept in state and drives both the marked
 * option and the end date in the bottom text.
 */
import { addWeeks } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, containerStyles, spacing } from '@/components/tokens';
import { usePauseMembership } from '@/data/queries/memberships';
import { useAnalytics } from '@/integrations/analytics';
import type { DateInput } from '@/text/dates';
import { formatDay, fromCalDate, nextBillingDateFormatter } from '@/text/dates';
import { strings } from '@/text/strings';

import { withDate } from '../membershipTexts';

import { MembershipSheet } from './MembershipSheet';

const texts = strings.PAUSE_MEMBERSHIP;

interface PauseData {
  pauseStart?: DateInput;
  topText?: string;
  bottomText?: string;
  /**
   * Null or undefined gives the app's list, while an empty array is kept and shows no rules. Each
   * rule serves as its own React key, so no two may be the same.
   */
  bulletPoints?: readonly string[] | null;
  /** Weeks in a billing cycle. */
  frequency?: number;
  /**
   * The highest number of cycles on offer, counted up from 1; 2 if absent.
   */
  maxCyclePauseCount?: number;
}

interface PauseMembershipBottomSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  /**
   * Gets cycles, not weeks: the option that reads 8 weeks at a frequency of 4 passes 2.
   */
  onConfirm: (cycles: number) => void;
  pauseData?: PauseData;
  /** The cycles are counted from here. */
  nextBillingDate: DateInput;
}

/** For who opens the sheet: that closes at once, and only a failure is told. */
export function usePause() {
  const report = useOutcomeToast();
  const { run, isRunning } = usePauseMembership();
  // Resolves to what `report` returns, so a caller that needs the outcome can wait for it.
  const pause = async (skipCycles: number) =>
    report(await run({ skipCycles, membershipType: 'plenivoProPlus' }));
  return { pause, isPausing: isRunning };
}

/** Lets a Pro+ member choose how long to pause. */
export function PauseMembershipBottomSheet({
  isVisible,
  onDismiss,
  onConfirm,
  pauseData,
  nextBillingDate,
}: PauseMembershipBottomSheetProps) {
  const { trackEvent } = useAnalytics();
  // The choice lives as long as the component is mounted, not just while the sheet is visible:
  // closed with 2 chosen, it opens again with 2.
  const [cycles, setCycles] = useState(1);

  const frequency = pauseData?.frequency ?? 4;
  // Array places start at 0 and cycles at 1, hence the added one: a maximum of 3 gives 1, 2 and 3.
  const choices = Array.from({ length: pauseData?.maxCyclePauseCount ?? 2 }, (_, place) => place + 1);
  // The billing date is reduced to its formatted day before the weeks are added. With 2 cycles of
  // 4 weeks, 8 weeks are added, so 1 March leads to 26 April.
  const end = addWeeks(fromCalDate(formatDay(nextBillingDate, 'STANDARD_DATE_FORMAT')), cycles * frequency);

  // Closes the sheet before it hands over the cycles, so a request started by `onConfirm` runs
  // with the sheet already dismissed. That is why the buttons here have no loading state.
  const confirm = () => {
    trackEvent({ eventName: 'PAUSE_MEMBERSHIP_CONFIRM' });
    onDismiss();
    onConfirm(cycles);
  };
  // The event belongs to this button; a sheet that is dismissed in another way calls `onDismiss`
  // alone and tracks nothing.
  const neverMind = () => {
    trackEvent({ eventName: 'PAUSE_MEMBERSHIP_NEVER_MIND' });
    onDismiss();
  };

  // The top text takes the start of the pause and the bottom text the computed `end`, so choosing
  // another option changes only the bottom one. Both fall back to the app's text when theirs is
  // empty, and either source goes through `withDate`.
  return (
    <MembershipSheet
      isLarge
      isVisible={isVisible}
      icon={svgIcons.PRO_PLUS}
      iconSize={60}
      title={texts.title}
      onDismiss={onDismiss}
      buttons={
        <>
          <Button large title={texts.confirmPause} onPress={confirm} />
          <Button large secondary title={texts.neverMind} onPress={neverMind} />
        </>
      }
    >
      <Text type="P3_SLH" textAlign="center">
        {withDate(pauseData?.topText || texts.topText, nextBillingDateFormatter(pauseData?.pauseStart))}
      </Text>
      <View style={styles.rules}>
        {(pauseData?.bulletPoints ?? texts.bulletPoints).map((rule, place) => (
          <View key={rule} style={[styles.rule, place > 0 && styles.furtherRule]}>
            <Image isLocalSvg source={svgIcons.BULLET_POINT} style={styles.bullet} />
            <Text type="P2" style={styles.ruleText}>
              {rule}
            </Text>
          </View>
        ))}
      </View>
      <Text type="P3_B_SLH" textAlign="center">
        {texts.optionsLabel}
      </Text>
      <View role="radiogroup" accessibilityLabel={texts.optionsLabel} style={styles.options}>
        {choices.map((choice) => (
          <Option
            key={choice}
            weeks={choice * frequency}
            isChosen={choice === cycles}
            onChoose={() => setCycles(choice)}
          />
        ))}
      </View>
      <Text type="P2" color={Colors.textColor4} textAlign="center">
        {withDate(pauseData?.bottomText || texts.bottomText, nextBillingDateFormatter(end))}
      </Text>
    </MembershipSheet>
  );
}

/**
 * Shows weeks although the choice is kept in cycles, so the parent multiplies first. As a `const`
 * below its user it is still found, because it is read on render, after the module has loaded.
 */
const Option = ({
  weeks,
  isChosen,
  onChoose,
}: {
  weeks: number;
  isChosen: boolean;
  onChoose: () => void;
}) => (
  <TouchableOpacity
    role="radio"
    aria-checked={isChosen}
    style={[styles.option, isChosen && styles.chosen]}
    onPress={onChoose}
  >
    <Text type="P3_B" color={isChosen ? Colors.ctaColor1 : Colors.textColor1}>
      {strings.formatString(texts.cycles, weeks)}
    </Text>
  </TouchableOpacity>
);

/**
 * `furtherRule` goes on each rule after the first, so the lines fall between rules and not above
 * the list. `chosen` comes after `option` and changes colours only; the border is 2 wide in both
 * states, so choosing doesn't shift the layout.
 */
const styles = StyleSheet.create({
  rules: { paddingHorizontal: spacing.sm, borderRadius: borderRadius.md, backgroundColor: Colors.uiColor3 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'], paddingVertical: spacing['2xs'] },
  furtherRule: { borderTopWidth: 1, borderColor: Colors.uiColor5 },
  bullet: { width: 16, height: 16, tintColor: Colors.ctaColor1 },
  ruleText: { flex: 1 },
  options: { flexDirection: 'row', gap: spacing['2xs'] },
  option: {
    ...containerStyles.centerContainer,
    flex: 1,
    minHeight: 44,
    borderWidth: 2,
    borderRadius: borderRadius.sm,
    borderColor: Colors.uiColor5,
  },
  chosen: { borderColor: Colors.ctaColor1, backgroundColor: Colors.uiColor12 },
});
