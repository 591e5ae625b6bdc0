import { AppState } from 'react-native';
import { chat } from '@/platform/chat';

/** The service pushes only to a client that is in the background. Gives the function that ends this. */
export function followAppState() {
  const subscription = AppState.addEventListener('change', (state) =>
    chat.setInBackground(state !== 'active'),
  );
  return () => subscription.remove();
}
