import type { AlertOptions } from 'react-native';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

/** The system's alert. Without buttons it has one that only closes it. */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: Pick<AlertOptions, 'cancelable' | 'onDismiss'>,
) => void;
