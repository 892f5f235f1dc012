import type { ScreenTable } from '@/navigation/screenTable';

import { TryHairColorScreen } from './TryHairColorScreen/TryHairColorScreen';

export const tryOnScreens = { TryHairColorScreen: () => TryHairColorScreen } satisfies ScreenTable;
