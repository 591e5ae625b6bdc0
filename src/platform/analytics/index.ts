import type { LogEvent } from './types';

export const logEvent: LogEvent = (name, parameters) => {
  import('@react-native-firebase/analytics')
    .then((sdk) => sdk.logEvent(sdk.getAnalytics(), name, parameters))
    .catch(() => console.warn(`The analytics event ${name} was not sent`));
};
