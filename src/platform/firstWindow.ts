import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Size and safe area of the window as the app starts, so that nothing waits for the first measurement. */
export const firstWindow = initialWindowMetrics;
