import { Buttons } from './Buttons';
import { Cards } from './Cards';
import { Checkout } from './Checkout';
import { Home } from './Home';
import { Inputs } from './Inputs';
import { Layout } from './Layout';
import { Messages } from './Messages';
import { NewCard } from './NewCard';
import { Overlays } from './Overlays';
import { Pages } from './Pages';
import { PayLater } from './PayLater';
import { Permissions } from './Permissions';
import { Icons, Pictures } from './Pictures';
import { Salons } from './Salons';
import { Screens } from './Screens';
import { Selection } from './Selection';
import { Typography } from './Typography';
import { Website } from './Website';

/** One line a group of samples. */
export const samples = {
  Buttons,
  Cards,
  Inputs,
  Selection,
  'New card': NewCard,
  Overlays,
  Messages,
  Pages,
  Screens,
  Salons,
  Website,
  Home,
  Permissions,
  'Pay later': PayLater,
  Checkout,
  Layout,
  Icons,
  Pictures,
  Typography,
};
