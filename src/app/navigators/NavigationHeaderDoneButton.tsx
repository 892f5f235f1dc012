import { useNavigation } from '@react-navigation/native';

import { HeaderButton } from '@/components/Header';
import { strings } from '@/text/strings';

/** Tells the screen below, by its route's parameter, that the customer is done with it. */
export function NavigationHeaderDoneButton() {
  const navigation = useNavigation();
  return (
    <HeaderButton
      withBoxStyle
      title={strings.DONE}
      accessibilityLabel={strings.RETURN_MAIN}
      accessibilityHint={strings.RETURN_MAIN}
      onPress={() => navigation.setParams({ navigationHeaderDoneButtonTapped: true } as never)}
    />
  );
}
