import type { Device } from '../native/Device';

export const playFreshchat = ({ later }: Device) => ({
  answers: {
    RNFreshchatSdk: {
      NotificationPriority: { PRIORITY_HIGH: 1 },
      NotificationImportance: { HIGH: 4 },
      FilterType: { CATEGORY: 'category' },
      isFreshchatNotification: (data: { source?: string }, answer: (isOurs: boolean) => void) =>
        later(() => answer(data.source === 'freshchat_user')),
    },
  },
});
