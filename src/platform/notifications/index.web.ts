import type { NotificationPress, Notifications } from './types';

const shown = new Map<string, Notification>();
let pressListener: ((press: NotificationPress) => void) | undefined;

export const notifications: Notifications = {
  async requestPermission() {
    if ('Notification' in window) await Notification.requestPermission();
  },

  async show({ id = crypto.randomUUID(), title, body, picture, data }) {
    const notification = new Notification(title, { body, icon: picture, tag: id });
    notification.onclick = () => {
      window.focus();
      pressListener?.({ id, action: 'open', data });
    };
    notification.onclose = () => shown.delete(id);
    shown.set(id, notification);
  },

  cancel: (id) => shown.get(id)?.close(),
  cancelAll: () => shown.forEach((notification) => notification.close()),

  onPress(listener) {
    pressListener = listener;
    return () => (pressListener = undefined);
  },
  onDirectPush: () => () => {},
};
