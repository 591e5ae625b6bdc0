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
/** An approval changes what can be joined, and a refusal brings the fee back: the patient's profile has the balances. */
const CHANGED_BY_VISIT = [...VISITS, patientProfile, patientPaymentHistory];

/** A popup waits while one of these shows. */
const UNDISTURBED: RouteName[] = ['Encounter', 'BookInstantAppointment', 'EncounterRejoin'];

interface Popup {
  notice: Notice;
  data: PushData;
}

/** A push about a call has a type of its own, and opens the page of its visit too. */
const isAboutVisit = ({ type }: PushData) => type === 'appointment' || type === 'encounter';

/** Somebody waits in a call for the answer. */
const asksToJoin = ({ data }: Popup) => data.subType === 'started';

/** What a visit may have become while its patient is still asked to join the call. */
const CALL_IS_OVER = ['ended', 'cancelled', 'rejected', 'appointment_conducted', 'appointment_not_conducted'];

/** A message replaces the one that is showing, but a question to join a call stays until its repeat or its end. */
function withNewest(held: Popup[], newest: Popup) {
  const { refId, subType = '' } = newest.data;
  const settlesCall = asksToJoin(newest) || CALL_IS_OVER.includes(subType);
  return [...held.filter((each) => asksToJoin(each) && !(settlesCall && each.data.refId === refId)), newest];
}

/** Listens to pushes and to taps on them, and gives the properties of the in-app popup. */
export function usePushes(currentRoute?: RouteName) {
  const store = useStore<RootState>();
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  const [waiting, setWaiting] = useState<Popup[]>([]);
  // What was meant for one user must not wait for the next.
  if (waiting.length > 0 && !isLoggedIn) setWaiting([]);
  // Nobody is asked twice to join a call.
  const answered = useAppSelector((state) =>
    waiting.find((each) => {
      const id = Number(each.data.refId);
      const isInCall = currentRoute === 'Encounter' && state.JoinedCallReducer.appointmentId === id;
      return asksToJoin(each) && (isInCall || isAskedByRoom(state, id));
    }),
  );
  if (answered) setWaiting(waiting.filter((each) => each !== answered));

  const announce = useEffectEvent((data: PushData, messageId?: string) => {
    // Without a connection the server has not heard of the sign-out.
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
      // It may be about the patient's place in an instant room.
      store.dispatch(checkStay());
    }
    const notice = noticeOf(data);
    if (notice && currentRoute !== 'Encounter') setWaiting((held) => withNewest(held, { notice, data }));
  });

  useEffect(() => {
    // One after the other: a phone shows a single permission question at a time.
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
    // The pushes that arrived in the background have told the app nothing.
    const returns = AppState.addEventListener('change', (state) => void (state === 'active' && readAgain()));
    // On its return a phone may not be connected yet.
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

  const [popup] = waiting;
  if (!popup || UNDISTURBED.some((name) => name === currentRoute)) return undefined;
  /** The page that opens tells all of it. */
  const isAboutTheSame = ({ data }: typeof popup) =>
    !!data.refId && data.refId === popup.data.refId && isAboutVisit(data) && isAboutVisit(popup.data);
  const onHide = () => setWaiting((held) => held.filter((each) => each !== popup));
  return {
    data: popup.notice,
    title: popup.notice.title,
    body: popup.notice.message,
    onHide,
    open() {
      setWaiting((held) => held.filter((each) => each !== popup && !isAboutTheSame(each)));
      openPush(popup.data);
    },
  };
}
