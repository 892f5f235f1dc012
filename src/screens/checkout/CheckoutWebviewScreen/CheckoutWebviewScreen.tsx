/*
 * Shows the website's checkout in a web view. useOrder supplies the handlers for the page's
 * loading and navigation, which are spread onto the view, and calls back once an order is
 * confirmed. The route's key names the screen on which the customer is held.
 */
import { StyleSheet, View } from 'react-native';

import { VqWebView } from '@/components/VqWebView';
import { testIds } from '@/components/testIds';
import { Colors, DEFAULT_PADDING_TOP_NO_HEADER } from '@/components/tokens';
import { goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type { CHECKOUT_WEBVIEW_SCREEN } from '@/navigation/routes';
import { CHECKOUT_COMPLETE_SCREEN } from '@/navigation/routes';

import { checkoutAddress } from './checkoutPages';
import { useOrder } from './useOrder';

/** Orders are paid on the website. Once it confirms one, the app's own confirmation takes this screen's place. */
export function CheckoutWebviewScreen({ route, navigation }: ScreenProps<typeof CHECKOUT_WEBVIEW_SCREEN>) {
  const order = useOrder(route.key, () => {
    // The confirmation can come late, from the bag's answer. If another screen has the focus by
    // then, that one would be replaced.
    if (navigation.isFocused()) goInstead(CHECKOUT_COMPLETE_SCREEN);
  });
  return (
    <View testID={testIds.SUBSCRIPTION.checkoutScreen} style={styles.container}>
      <VqWebView
        {...order}
        url={checkoutAddress(route.params?.type)}
        style={styles.container}
        loaderStyle={styles.loader}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.uiColor11 },
  loader: { paddingBottom: DEFAULT_PADDING_TOP_NO_HEADER },
});
