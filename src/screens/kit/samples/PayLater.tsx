/*
 * Draws the pay-later placement once for each badge theme, then as a two-line compact badge and as
 * a black lockup. The amount is given both as a number and as a string, so both forms of the prop
 * are in use.
 */
import { AFTERPAY_CONSTANTS, AfterpayPlacement } from '@/components/AfterpayPlacement';

import { Sample } from '../Sample';

/**
 * The badge samples follow the component's own constants, so a badge theme added there gets its
 * sample without a change here.
 */
const { BADGE_THEMES, LOCKUP_THEMES, LOGO_TYPES } = AFTERPAY_CONSTANTS;

/** Shows nothing until the back end's payment settings offer pay-later. */
export function PayLater() {
  return (
    <>
      {Object.values(BADGE_THEMES).map((badgeTheme) => (
        <Sample key={badgeTheme} title={badgeTheme}>
          <AfterpayPlacement amount={50} badgeTheme={badgeTheme} />
        </Sample>
      ))}
      <Sample title="two lines, compact badge">
        <AfterpayPlacement amount="99.99" introText="Pay in" multiLine logoType={LOGO_TYPES.COMPACT_BADGE} />
      </Sample>
      <Sample title="lockup">
        <AfterpayPlacement
          amount={10}
          showInterestFree={false}
          logoType={LOGO_TYPES.LOCKUP}
          lockupTheme={LOCKUP_THEMES.BLACK}
        />
      </Sample>
    </>
  );
}
