import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { images } from '@/assets/images';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { userDataSelector } from '@/data/selectors/session';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

const texts = strings.SUBSCRIPTION;

export function NoSubscriptions() {
  const { isQuizComplete } = useSelector(userDataSelector);
  const { goToShop, goToQuiz } = useNavigations();
  return (
    <View style={styles.container}>
      <Image
        aria-hidden
        source={images.TAB_NAV.MEMBERSHIP_ICON}
        tintColor={Colors.brandColor1}
        style={styles.icon}
      />
      <Text type="H2" role="heading">
        {texts.emptyTitle}
      </Text>
      <Text textAlign="center">{texts.emptyText}</Text>
      <Button
        large
        title={isQuizComplete ? texts.shopNow : texts.findShade}
        onPress={isQuizComplete ? goToShop : goToQuiz}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: spacing.lg },
  icon: { width: 64, height: 64 },
});
