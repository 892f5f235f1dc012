import { ListItem } from '@/components/ListItem';
import { go } from '@/navigation/go';
import * as routes from '@/navigation/routes';
import { openUrl } from '@/platform/openUrl';
import { buildSettings } from '@/platform/settings';
import { strings } from '@/text/strings';

const texts = strings.PROFILE;
const { FAQ_URL } = buildSettings;

type Entry = [title: string, hint: string, onPress: () => void];

const SUPPORT: Entry[] = FAQ_URL ? [[texts.FAQ, texts.FAQHint, () => openUrl(FAQ_URL)]] : [];
const FOR_GUESTS: Entry[] = [
  ...SUPPORT,
  [texts.signIn, texts.SignInHint, () => go(routes.AUTHENTICATION_SCREEN)],
];
const FOR_CUSTOMERS: Entry[] = [
  [texts.myAccountDetails, texts.myAccountDetailsHint, () => go(routes.MY_DETAILS_SCREEN)],
  [texts.paymentMethods, texts.paymentMethodsHint, () => go(routes.PAYMENT_METHODS_SCREEN)],
  [texts.orderHistory, texts.orderHistoryHint, () => go(routes.ORDERS_SCREEN)],
  [texts.addressBook, texts.addressBookHint, () => go(routes.ADDRESSES_SCREEN, { editing: true })],
  [texts.referAFriend, texts.referAFriendHint, () => go(routes.REFERRAL_SCREEN)],
  ...SUPPORT,
];

export const ProfileMenu = ({ isSignedIn }: { isSignedIn: boolean }) =>
  (isSignedIn ? FOR_CUSTOMERS : FOR_GUESTS).map(([title, hint, onPress], index) => (
    <ListItem
      key={title}
      navigates
      title={title}
      accessibilityHint={hint}
      isFirst={index === 0}
      onPress={onPress}
    />
  ));
