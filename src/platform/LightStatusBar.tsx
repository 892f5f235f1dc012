import { StatusBar } from 'react-native';

/** White signs in the status bar, for as long as this is drawn. The screen lies under the bar and gives it its ground. */
export const LightStatusBar = () => (
  <StatusBar translucent barStyle="light-content" backgroundColor="transparent" />
);
