import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { VqWebView } from '@/components/VqWebView';
import { testIds } from '@/components/testIds';
import { Colors, DEFAULT_PADDING_TOP_NO_HEADER } from '@/components/tokens';
import { noteOrder } from '@/data/requests/checkout';
import { useAppDispatch } from '@/data/store/hooks';
import { goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type { CHECKOUT_WEBVIEW_SCREEN } from '@/navigation/routes';
import { CHECKOUT_COMPLETE_SCREEN } from '@/navigation/routes';

import { checkoutAddress, isConfirmationPage } from './checkoutPages';

/** Orders are paid on the website. Once it confirms one, the app's own confirmation takes this screen's place. */
export function CheckoutWebviewScreen({ route, navigation }: ScreenProps<typeof CHECKOUT_WEBVIEW_SCREEN>) {
  const dispatch = useAppDispatch();
  // A page is reported when it begins to load, and again when it is there.
  const isOrdered = useRef(false);

  const watch = ({ url }: { url: string }) => {
    if (isOrdered.current || !isConfirmationPage(url)) return;
    isOrdered.current = true;
    dispatch(noteOrder());
    if (navigation.isFocused()) goInstead(CHECKOUT_COMPLETE_SCREEN);
  };

  return (
    <View testID={testIds.SUBSCRIPTION.checkoutScreen} style={styles.container}>
      <VqWebView
        url={checkoutAddress(route.params?.type)}
        onNavigationStateChange={watch}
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
