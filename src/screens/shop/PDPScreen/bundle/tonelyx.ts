/*
 * Describes the three steps of the bundle and resolves a selection to a product code by descending
 * one map level per step. A choice that the map lacks is replaced, so the selection returned may
 * differ from the one asked for.
 */
import type { BundleMap } from '@/data/records/shop';
import { buildSettings } from '@/platform/settings';
import { wholeAddress } from '@/platform/wholeAddress';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

const { STEPS, COMBOS, FORMULAS, COLORS } = strings.TONELYX_BUNDLE;
const LABELS = { ...COMBOS, ...FORMULAS, ...COLORS };

/**
 * The picture's file name is the folder without its part up to the first hyphen: l4rk0s1w-red-2x
 * gives red-2x.
 */
const option = (value: keyof typeof LABELS, folder: string, isDefault = false) => ({
  value: value as string,
  label: LABELS[value],
  img: wholeAddress(
    `${buildSettings.IMAGE_SERVICE_URL}/content/images/2022/5/${folder}/${folder.replace(/^\w+-/, '')}.png?w=70&h=70&fit=crop&crop=faces&auto=format`,
  ),
  default: isDefault,
});

/** The shade-matching bundle, which the customer puts together. The options' values are the keys of the map of its products. */
export const TONELYX = {
  CODE: productTypes.TONELYX as string,
  STEPS: [
    {
      ...STEPS[0],
      options: [
        option('shampooconditioner', 'l4spvus1-shampoo-conditioner', true),
        option('shampoo', 'l4spwgu5-shampoo'),
        option('conditioner', 'l4spx0uj-conditioner'),
      ],
    },
    {
      ...STEPS[1],
      options: [
        option('dailyMoisture', 'l4sq268e-daily-moisture-bg', true),
        option('totalVolume', 'l4sq14zs-total-volume-bg'),
        option('bondBuilding', 'l4sq1ry1-bond-building-bg'),
        option('frizzAway', 'l4sq0obe-frizz-away-bg'),
      ],
    },
    {
      ...STEPS[2],
      options: [
        option('red', 'l4rk0s1w-red-2x'),
        option('brunette', 'l4rk1ed2-brunette-2x'),
        option('blonde', 'l4rk1qos-blonde-2x'),
        option('none', 'l4rnxe7l-none-bg', true),
      ],
    },
  ],
};
export type Step = (typeof TONELYX.STEPS)[number];

/**
 * Every step needs an option marked as default, or reading its value throws here at load.
 */
export const DEFAULT_SELECTION = TONELYX.STEPS.map(
  ({ options }) => options.find((one) => one.default)!.value,
);

/** Follows a selection through the map, and the map's first way on where it lacks a choice. */
export function walkBundle(map: BundleMap, wanted: readonly string[]) {
  let level = map;
  const selection: string[] = [];
  const steps = TONELYX.STEPS.map((step, index): Step => {
    const offered = Object.keys(level);
    // The fallback depends on the map's key order. If frizzAway is wanted but only dailyMoisture
    // is there, dailyMoisture is taken and the walk goes on beneath it.
    const chosen = offered.includes(wanted[index]!) ? wanted[index]! : (offered[0] ?? '');
    selection.push(chosen);
    // A dead end becomes an empty level: later steps offer no options and the code ends up
    // undefined.
    level = (level[chosen] ?? {}) as BundleMap;
    return { ...step, options: step.options.filter(({ value }) => offered.includes(value)) };
  });
  return { steps, selection, code: level.code as string | undefined };
}
