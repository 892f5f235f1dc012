import { useNavigation } from '@react-navigation/native';

import { goBack } from './go';

/** Closes this screen and never another: after a second tap or a slow answer it may have gone already. */
export function useLeave() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) goBack();
  };
}
