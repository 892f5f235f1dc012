/*
 * Shows the customer's details for editing, the way to account deletion and the photos of her
 * visits, once the query has loaded. The loaded user passes through `myDetailsOf` into the form,
 * and what she enters comes back through `bodyOf` into the update. After a successful save she is
 * taken to the profile screen.
 */
import { Keyboard, StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/Loaded';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import { useUpdateCustomerData, useUserData } from '@/data/queries/customer';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { DELETE_ACCOUNT_SCREEN, MY_DETAILS_SCREEN, PROFILE_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { QuietButton } from '../QuietButton';

import { MyBackiesList } from './MyBackiesList';
import { MyDetailsForm } from './MyDetailsForm';
import type { MyDetails } from './myDetails';
import { bodyOf, myDetailsOf } from './myDetails';

const texts = strings.MY_DETAILS_SCREEN;

export function MyDetailsScreen({ navigation }: ScreenProps<typeof MY_DETAILS_SCREEN>) {
  const { query } = useUserData();
  const { updateCustomerData, isUpdateCustomerDataLoading } = useUpdateCustomerData();
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();

  async function save(values: MyDetails) {
    // Counts attempts to save, since it is sent before the outcome is known.
    trackEvent({ eventName: 'ACCOUNT_INFO_UPDATED' });
    const isSaved = report(await updateCustomerData(bodyOf(values)), strings.PROFILE.myDetailsSuccess);
    // The customer may have left while the update ran. Without the focus check she would be pulled
    // from wherever she is now to the profile.
    if (isSaved && navigation.isFocused()) go(PROFILE_SCREEN);
  }

  // A user without an email gets neither the form nor the button for deleting the account; just
  // the photos remain, if there are some.
  return (
    <Loaded query={query}>
      {(user) => (
        <Screen screenId={MY_DETAILS_SCREEN} isScrollView scrollViewProps={SCROLLING}>
          {!!user.email && (
            <View style={styles.personal}>
              <Text type="H2" role="heading">
                {texts.personalInfoHeader}
              </Text>
              <MyDetailsForm
                myDetails={myDetailsOf(user)}
                isLoading={isUpdateCustomerDataLoading}
                onSubmit={save}
              />
              <QuietButton
                title={texts.deleteAccount}
                accessibilityHint={texts.deleteAccountHint}
                style={styles.delete}
                onPress={() => go(DELETE_ACCOUNT_SCREEN)}
              />
            </View>
          )}
          {user.backies.length > 0 && <MyBackiesList list={user.backies} />}
        </Screen>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.uiColor1 },
  content: { paddingBottom: spacing['4xl'] },
  personal: { gap: spacing.lg, paddingHorizontal: spacing.lg, paddingTop: spacing.lg },
  delete: { alignSelf: 'stretch', marginTop: -spacing['2xs'] },
});
/**
 * Has to come after `styles`, which it reads as soon as the module loads; a `const` can't be read
 * before its own line has run. The screen above may still use it, because it does so only when it
 * renders. Being outside the component, it stays the same object on each render. Dragging the page
 * puts the keyboard away.
 */
const SCROLLING = {
  style: styles.page,
  contentContainerStyle: styles.content,
  onScrollBeginDrag: Keyboard.dismiss,
};
