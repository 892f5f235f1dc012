/*
 * Maps each tier to the hooks, icon, texts and event names needed to leave it for a lower one or
 * to stay. A component such as `KeepMyMembershipView` takes only the key and looks up the rest.
 * The entries share one shape, so a further tier needs all of these fields.
 */
import { svgIcons } from '@/assets/svgIcons';
import {
  useCancelPlenivoColorPlusDowngrade,
  useCancelPlenivoProPlusDowngrade,
  useDowngradeColorPlus,
} from '@/data/queries/memberships';
import { downgradeMembership } from '@/data/requests/subscription';
import { useAction } from '@/data/store/useAction';
import { strings } from '@/text/strings';

/** The tiers that have a lower one: how a member switches to it, and how she stays after all. */
export const UPPER_TIERS = {
  plenivoProPlus: {
    // The arrow puts off `useAction` until a component renders; called directly here, the hook
    // would run while the module loads.
    useSwitch: () => useAction(downgradeMembership),
    useStay: useCancelPlenivoProPlusDowngrade,
    icon: svgIcons.PRO_PLUS,
    texts: strings.KEEP_CURRENT_MEMBERSHIP_MODAL,
    events: {
      askToSwitch: 'CHANGE_MEMBERSHIP_CTA',
      switch: 'SWITCH_TO_PRO_CTA',
      askToStay: 'KEEP_MEMBERSHIP_CTA',
      stay: 'KEEP_MEMBERSHIP_MODAL_CTA',
      leave: 'KEEP_MEMBERSHIP_MODAL_CANCEL',
    },
  },
  plenivoColorPlus: {
    useSwitch: useDowngradeColorPlus,
    useStay: useCancelPlenivoColorPlusDowngrade,
    icon: svgIcons.PLENIVO_COLOR_PLUS,
    texts: strings.PLENIVO_COLOR_PLUS_CONFIRMATION_VIEW,
    events: {
      askToSwitch: 'COLOR_PLUS_CHANGE_MEMBERSHIP_CTA',
      switch: 'SWITCH_TO_PLUS_CTA',
      askToStay: 'KEEP_COLOR_PLUS_CTA',
      stay: 'COLOR_PLUS_MODAL_CTA',
      leave: 'COLOR_PLUS_MODAL_CANCEL',
    },
  },
} as const;

/**
 * Derived from the object's keys, so a new entry widens the type by itself.
 */
export type UpperTier = keyof typeof UPPER_TIERS;
