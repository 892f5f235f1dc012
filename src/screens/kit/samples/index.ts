import { Buttons } from './Buttons';
import { Inputs } from './Inputs';
import { Overlays } from './Overlays';
import { Pages } from './Pages';
import { PayLater } from './PayLater';
import { Screens } from './Screens';
import { Selection } from './Selection';
import { Typography } from './Typography';

/** One entry a group of samples. */
export const samples = {
  Buttons,
  Inputs,
  Selection,
  Overlays,
  Pages,
  Screens,
  'Pay later': PayLater,
  Typography,
};
