import { BarlowCondensed_500Medium } from '@expo-google-fonts/barlow-condensed/500Medium';
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';

import { fonts } from '@/components/tokens/typography';
import { loadFonts } from '@/platform/loadFonts';

/** The faces that texts use, under the names that the design gives them. */
export const fontsReady = loadFonts({
  [fonts.PRIMARY_FONT_REGULAR]: Figtree_400Regular,
  [fonts.PRIMARY_FONT_BOLD]: Figtree_700Bold,
  [fonts.KAPRA_FONT_MEDIUM]: BarlowCondensed_500Medium,
});
