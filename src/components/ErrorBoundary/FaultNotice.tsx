import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

interface FaultNoticeProps {
  buttonTitle?: string;
  onPress: () => void;
}

/** Needs neither store nor navigation, so that it can stand in for anything, the whole app too. */
export const FaultNotice = ({ buttonTitle = strings.ERROR_SCREEN.tryAgain, onPress }: FaultNoticeProps) => (
  <View style={styles.notice}>
    <Text type="P1_SLH" role="alert" color={Colors.textColor2} textAlign="center">
      {strings.ERROR_SCREEN.DEFAULT}
    </Text>
    <Button large title={buttonTitle} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spacing['2xl'],
    padding: spacing['2xl'],
    backgroundColor: Colors.uiColor1,
  },
});
