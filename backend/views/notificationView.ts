import type { NotificationRecord } from '@/records';
import type { Call } from '../http/resource';
import { metaOf, typeOf } from '../model/notifications';
import { everybody } from '../model/people';
import type { Notification } from '../model/State';
import { toServerTime } from '../model/time';
import { addressOf, pictureAddress } from './addresses';

export function notificationView(c: Call, notification: Notification): NotificationRecord {
  const { state, language } = c.var;
  const { id, subType, appointmentId, senderId, message, system, seen, createdAt } = notification;
  const sender = everybody(state).find(({ account }) => account.id === senderId);
  const picture = system?.picturePath && addressOf(c, system.picturePath);
  return {
    id,
    type: typeOf(notification),
    subType,
    refId: appointmentId,
    seen,
    message: message[language],
    meta: metaOf(notification, language, picture) ?? null,
    createdAt: toServerTime(createdAt),
    sender: sender && { ...sender.name[language], imageUrl: pictureAddress(c, sender.account) },
  };
}
