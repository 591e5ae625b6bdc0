import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { noticeOf, type Notice } from '@/features/notifications/noticeOf';
import { notificationList } from '@/features/notifications/state/notifications';
import { saveDeviceTokenToFreshChatServer } from '@/foundation/api/AuthApi';
import type { RouteName } from '@/foundation/routes';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import type { PushData } from '@/platform/push/types';
import { supportChat } from '@/platform/supportChat';
import { useAppSelector } from '@/store/useAppSelector';
import { handleNotificationBackgroundEvent } from './handleNotificationBackgroundEvent';
import { openPush } from './pushRouting';

/** A popup waits while one of these shows. */
const UNDISTURBED: RouteName[] = ['Encounter', 'BookInstantAppointment', 'EncounterRejoin'];

const unlessSupport = (take: (data: PushData) => void) => async (data: PushData) => {
  if (!(await supportChat.takePush(data))) take(data);
};

/** Listens to pushes and to taps on them, and gives the properties of the in-app popup. */
export function usePushes(currentRoute?: RouteName) {
  const dispatch = useDispatch();
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  const [popup, setPopup] = useState<{ notice: Notice; data: PushData }>();
  // What was meant for one user must not wait for the next.
  if (popup && !isLoggedIn) setPopup(undefined);

  const showPopup = useEffectEvent((data: PushData) => {
    dispatch(notificationList.outdated());
    const notice = noticeOf(data);
    if (notice && currentRoute !== 'Encounter') setPopup({ notice, data });
  });

  useEffect(() => {
    // One after the other: a phone shows a single permission question at a time.
    notifications
      .requestPermission()
      .then(push.requestPermission)
      .catch(() => console.warn('User declined permissions'));
    const stops = [
      saveDeviceTokenToFreshChatServer(),
      push.onMessage(unlessSupport((data) => showPopup(data))),
      push.onOpened(unlessSupport(openPush)),
      notifications.onPress(handleNotificationBackgroundEvent),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);

  if (!popup || UNDISTURBED.some((name) => name === currentRoute)) return undefined;
  const onHide = () => setPopup(undefined);
  return {
    data: popup.notice,
    title: popup.notice.title,
    body: popup.notice.message,
    onHide,
    open() {
      onHide();
      openPush(popup.data);
    },
  };
}
