/*
 * Mounts the salon list as the one screen of a navigator of its own, so that it receives a route
 * and parameters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/components/tokens';
import type { ParametersOf } from '@/navigation/parameters';
import { PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN as ROUTE } from '@/navigation/routes';
import { ExploreTressarysScreen } from '@/screens/salons';

import { Sample } from '../Sample';

/**
 * Typed with this single route, so that initialParams is checked against what the route takes.
 */
const Stack = createStackNavigator<{ [ROUTE]: ParametersOf<typeof ROUTE> }>();

export const Salons = () => (
  <Sample title="The salon list to look around in, which no screen opens yet">
    <View style={styles.navigator}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name={ROUTE}
            component={ExploreTressarysScreen}
            initialParams={{ intent: 'viewDetails' }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  </Sample>
);

/**
 * The navigator fills the box it is given, which therefore needs a height; the negative margin
 * widens it by spacing.lg on both sides.
 */
const styles = StyleSheet.create({
  navigator: { height: 680, marginHorizontal: -spacing.lg },
});
