import { AppState } from 'react-native';
import { chat } from '@/platform/chat';

/**
 * Tells the chat service when the app is in the background: only then does it send push notifications.
 * Returns the function that stops this.
 */
export function followAppState() {
  const subscription = AppState.addEventListener('change', (state) =>
    chat.setInBackground(state !== 'active'),
  );
  return () => subscription.remove();
}
