import type { SupportChat } from './types';

/** No support service sends pushes to a browser. */
export const supportChat: SupportChat = {
  setPushRegistrationToken: async () => {},
  takePush: async () => false,
};
