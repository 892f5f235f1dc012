import { images } from '@/assets/images';
import { PlaceholderView } from '@/components/PlaceholderView';
import { strings } from '@/text/strings';

/** In place of the ticket of a visit that is paid or called off. */
export const NothingToPay = () => (
  <PlaceholderView image={images.CALENDAR_ICON} text={strings.CHECKOUT.nothingToPay} />
);
