import { BarlowCondensed_500Medium } from '@expo-google-fonts/barlow-condensed/500Medium';
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { FontDisplay, loadAsync } from 'expo-font';

import { fonts } from '@/components/tokens/typography';
import { SWAPS_FONTS } from '@/platform/fontSwap';

const swapIn = (uri: number) => ({ uri, display: FontDisplay.SWAP });

/** The faces that texts use, under the names that the design gives them. */
const loaded = loadAsync({
  [fonts.PRIMARY_FONT_REGULAR]: swapIn(Figtree_400Regular),
  [fonts.PRIMARY_FONT_BOLD]: swapIn(Figtree_700Bold),
  [fonts.KAPRA_FONT_MEDIUM]: swapIn(BarlowCondensed_500Medium),
}).catch(() => {});

/** A browser prepares the first screen while they come. */
export const fontsReady = SWAPS_FONTS ? Promise.resolve() : loaded;
