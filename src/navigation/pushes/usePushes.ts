import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'react-redux';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { doctorLists } from '@/features/appointments/state/doctorAppointments';
import { patientLists } from '@/features/appointments/state/patientLists';
import { doctorCalendar } from '@/features/calendar/state/doctorCalendar';
import { chatInView } from '@/features/chat/state/openChats';
import { checkStay, isAskedByRoom } from '@/features/instantRooms/state/patientStay';
import { chatOfPush } from '@/features/notifications/rules/chatOfPush';
import { noticeOf, type Notice } from '@/features/notifications/rules/noticeOf';
import { showChatMessageNotification } from '@/features/notifications/shared/showChatMessageNotification';
import { notificationList } from '@/features/notifications/state/notifications';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { saveDeviceTokenToFreshChatServer } from '@/foundation/api/AuthApi';
import type { RouteName } from '@/foundation/routes';
import { network } from '@/platform/network';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import type { PushData } from '@/platform/push/types';
import { supportChat } from '@/platform/supportChat';
import type { RootState } from '@/store/rootReducer';
import { useAppSelector } from '@/store/useAppSelector';
import { handleNotificationBackgroundEvent } from './handleNotificationBackgroundEvent';
import { openPush } from './pushRouting';

const VISITS = [appointmentDetails, ...patientLists, ...doctorLists, doctorCalendar];
/**
 * What we read again after a push notification about a visit: also the profile, which has the balances, and
 * the payments, since the fee of a refused visit is paid back.
 */
const CHANGED_BY_VISIT = [...VISITS, patientProfile, patientPaymentHistory];

/** While one of these pages shows, a popup waits. */
const UNDISTURBED: RouteName[] = ['Encounter', 'BookInstantAppointment', 'EncounterRejoin'];

interface Popup {
  notice: Notice;
  data: PushData;
}

/** A push about a call has the type "encounter", and opens the page of its visit too. */
const isAboutVisit = ({ type }: PushData) => type === 'appointment' || type === 'encounter';

/** Whether the popup asks the user to join a call, in which somebody is waiting already. */
const asksToJoin = ({ data }: Popup) => data.subType === 'started';

/** The news of a visit after which there is no call to join any more. */
const CALL_IS_OVER = ['ended', 'cancelled', 'rejected', 'appointment_conducted', 'appointment_not_conducted'];

/**
 * A new popup replaces the messages before it. A question to join a call stays until it is repeated or the call is
 * over.
 */
function withNewest(held: Popup[], newest: Popup) {
  const { refId, subType = '' } = newest.data;
  const settlesCall = asksToJoin(newest) || CALL_IS_OVER.includes(subType);
  return [...held.filter((each) => asksToJoin(each) && !(settlesCall && each.data.refId === refId)), newest];
}

/** Listens to pushes and to taps on them, and returns the properties of the in-app popup. */
export function usePushes(currentRoute?: RouteName) {
  const store = useStore<RootState>();
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  const [popups, setPopups] = useState<Popup[]>([]);
  // A popup that was meant for one user must not come up for the next.
  if (popups.length > 0 && !isLoggedIn) setPopups([]);
  // We drop the question to join a call if the user is in that call, or if the instant room asks him the same.
  const answered = useAppSelector((state) =>
    popups.find((each) => {
      const id = Number(each.data.refId);
      const isInCall = currentRoute === 'Encounter' && state.JoinedCallReducer.appointmentId === id;
      return asksToJoin(each) && (isInCall || isAskedByRoom(state, id));
    }),
  );
  if (answered) setPopups(popups.filter((each) => each !== answered));

  const announce = useEffectEvent((data: PushData, messageId?: string) => {
    // After a sign-out without a connection the pushes go on, since the server has not heard of it.
    if (!isLoggedIn) return;
    store.dispatch(notificationList.outdated());
    const chat = chatOfPush(data);
    if (chat) {
      if (chat.channelUrl !== chatInView(store.getState()))
        showChatMessageNotification('NOTIFICATION_CHANNEL_ID', data, messageId);
      return;
    }
    if (isAboutVisit(data)) {
      CHANGED_BY_VISIT.forEach((read) => store.dispatch(read.outdated()));
      // The push may be about the patient's place in an instant room.
      store.dispatch(checkStay());
    }
    const notice = noticeOf(data);
    if (notice && currentRoute !== 'Encounter') setPopups((held) => withNewest(held, { notice, data }));
  });

  useEffect(() => {
    // We ask for one permission after the other, since a phone shows only one such question at a time.
    notifications
      .requestPermission()
      .then(push.requestPermission)
      .catch(() => console.warn('User declined permissions'));
    const stops = [
      saveDeviceTokenToFreshChatServer(),
      push.onMessage(async (data, messageId) => {
        if (!(await supportChat.takePush(data))) announce(data, messageId);
      }),
      push.onOpened(openPush),
      notifications.onPress(handleNotificationBackgroundEvent),
      notifications.onDirectPush((data) => supportChat.takePush(data)),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);

  useEffect(() => {
    const readAgain = () => [notificationList, ...VISITS].forEach((read) => store.dispatch(read.outdated()));
    // Pushes that arrived in the background have outdated nothing here, so we read notifications and visits again.
    const returns = AppState.addEventListener('change', (state) => void (state === 'active' && readAgain()));
    // When the app comes back, the phone may not be connected yet. Then we read once it is.
    let wasOnline = true;
    const stopWatching = network.watch((isOnline) => {
      if (isOnline && !wasOnline) readAgain();
      wasOnline = isOnline;
    });
    return () => {
      returns.remove();
      stopWatching();
    };
  }, [store]);

  const [popup] = popups;
  if (!popup || UNDISTURBED.some((name) => name === currentRoute)) return undefined;
  /** Whether another popup is about the same visit. The visit's page, which opens now, tells that news too. */
  const isAboutTheSame = ({ data }: typeof popup) =>
    !!data.refId && data.refId === popup.data.refId && isAboutVisit(data) && isAboutVisit(popup.data);
  const onHide = () => setPopups((held) => held.filter((each) => each !== popup));
  return {
    data: popup.notice,
    title: popup.notice.title,
    body: popup.notice.message,
    onHide,
    open() {
      setPopups((held) => held.filter((each) => each !== popup && !isAboutTheSame(each)));
      openPush(popup.data);
    },
  };
}
