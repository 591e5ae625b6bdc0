import { standInWindow } from '../browser/standInWindow.web';
import type { SupportChat, SupportUser, ViewOptions } from './types';

let supportUser: SupportUser | undefined;

/** Says what a phone's SDK would have been asked to show, and to whom. */
function show(view: string, { tags, filteredViewTitle }: ViewOptions) {
  const { firstName, lastName, email, phone } = supportUser ?? {};
  const lines = [
    `On a phone, the support service shows its ${view} tagged "${tags.join(', ')}" here, for:`,
    `${firstName} ${lastName}`,
    email,
    phone,
  ];
  return standInWindow(filteredViewTitle, [['Close', undefined]], lines.filter(Boolean).join('\n'));
}

/** No support service sends pushes to a browser, or answers in it. */
export const supportChat: SupportChat = {
  setPushRegistrationToken: async () => {},
  takePush: async () => false,
  setUser: async (user) => void (supportUser = user),
  resetUser: async () => (supportUser = undefined),
  showFAQs: (options) => show('FAQs', options),
  showConversations: (options) => show('conversations', options),
};
