import { Buttons } from './Buttons';
import { Overlays } from './Overlays';
import { Pages } from './Pages';
import { PayLater } from './PayLater';
import { Typography } from './Typography';

/** One entry a group of samples. */
export const samples = { Buttons, Overlays, Pages, 'Pay later': PayLater, Typography };
import { Inputs } from './Inputs';
import { Selection } from './Selection';
import { Typography } from './Typography';

/** One entry a group of samples. */
export const samples = { Buttons, Inputs, Selection, Typography };
