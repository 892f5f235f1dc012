import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/Header';
import { Image } from '@/components/Image';
import { DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type { FULL_SIZE_BACKIE_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

const headerLeft = () => <CloseButton accessibilityHint={strings.RETURN_MAIN} onPress={goBack} />;

export function FullSizeBackiesScreen({ route }: ScreenProps<typeof FULL_SIZE_BACKIE_SCREEN>) {
  const { title, url } = route.params;
  useSetNavigationOptions(useMemo(() => ({ title, headerLeft }), [title]));
  return (
    <View style={styles.frame}>
      <Image source={{ uri: url }} accessibilityLabel={title} resizeMode="contain" style={styles.photo} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    marginBottom: 57,
    paddingTop: spacing['2xl'],
    marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
  },
  photo: { width: '100%', height: '100%' },
});
