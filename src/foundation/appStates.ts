import { AppState, type AppStateStatus } from 'react-native';
import { eventChannel } from 'redux-saga';

/** Tells when the user leaves the app, and when he is back. */
export const appStates = () =>
  eventChannel<AppStateStatus>((emit) => {
    const listening = AppState.addEventListener('change', emit);
    return () => listening.remove();
  });
