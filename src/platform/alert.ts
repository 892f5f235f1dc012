import { Alert } from 'react-native';

interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertContent {
  title: string;
  message?: string;
  /** Each closes the alert. */
  buttons?: AlertButton[];
  /** Whether the customer may leave without an answer, by a tap outside for example. */
  isDismissible?: boolean;
}

export function showAlert({
  title,
  message,
  buttons = [{ text: 'OK' }],
  isDismissible = true,
}: AlertContent) {
  Alert.alert(title, message, buttons, { cancelable: isDismissible });
}

/** On a phone nothing reaches past an alert. */
export function leaveAlertsOnBrowserMove() {}
