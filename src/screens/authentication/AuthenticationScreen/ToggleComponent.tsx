import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const { logInToggle, signUpToggle } = strings.AUTHENTICATION_SCREEN;
const OPTIONS = [
  { title: logInToggle, isLogin: true },
  { title: signUpToggle, isLogin: false },
];

interface ToggleProps {
  isLoginSelected: boolean;
  setIsLoginSelected: (isLogin: boolean) => void;
}

export function ToggleComponent({ isLoginSelected, setIsLoginSelected }: ToggleProps) {
  const left = useSharedValue(0);
  useEffect(() => {
    left.value = withTiming(isLoginSelected ? 0 : 50, { duration: 200 });
  }, [isLoginSelected, left]);
  const place = useAnimatedStyle(() => ({ left: `${left.value}%` }));

  return (
    <View role="tablist" style={styles.pill}>
      <Animated.View style={[styles.highlight, place]} />
      {OPTIONS.map(({ title, isLogin }) => {
        const isSelected = isLogin === isLoginSelected;
        return (
          <Pressable
            key={title}
            role="tab"
            aria-selected={isSelected}
            hitSlop={6}
            style={styles.option}
            onPress={() => setIsLoginSelected(isLogin)}
          >
            <Text type="P3_B" color={isSelected ? Colors.uiColor1 : Colors.brandColor1}>
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    minHeight: 32,
    marginVertical: spacing.xl,
    borderRadius: 16,
    backgroundColor: Colors.uiColor11,
  },
  highlight: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '50%',
    borderRadius: 16,
    backgroundColor: Colors.brandColor1,
  },
  option: {
    minWidth: 100,
    paddingHorizontal: spacing.lg,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
  },
});
