/**
 * Wording of the screen that previews hair shades on the user, from picking a colour family and
 * shade to comparing and taking a photo. One text gives advice for when no hair can be made out.
 */
export const tryOn = {
  TRY_HAIR_COLOR_SCREEN: {
    headerTitle: 'TRY IT ON',
    selectColorTitle: "Let's get it right!",
    moreColorsButton: 'See all colors',
    changeColorHint: 'Tap a shade below for a side-by-side comparison',
    originalColorBadge: 'Original',
    newColorBadge: 'New',
    chooseShade: 'Choose this shade',
    colorFamily: 'Color family',
    shades: 'Shades',
    approximate: 'Approximate preview. Your result may differ.',
    noHair:
      "We can't make out your hair. Hold your phone farther away, try more light, or take off your hat.",
    compare: 'Compare with your own color',
    takePhoto: 'Take a photo',
  },
};
