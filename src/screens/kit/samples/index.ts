import { Buttons } from './Buttons';
import { Inputs } from './Inputs';
import { Overlays } from './Overlays';
import { Pages } from './Pages';
import { PayLater } from './PayLater';
import { Selection } from './Selection';
import { Typography } from './Typography';

/** One entry a group of samples. */
export const samples = { Buttons, Inputs, Selection, Overlays, Pages, 'Pay later': PayLater, Typography };
import { Screens } from './Screens';
import { Typography } from './Typography';

/** One entry a group of samples. */
export const samples = { Buttons, Overlays, Pages, Screens, Typography };
