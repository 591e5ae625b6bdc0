import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { reasonOfEnd } from '@/features/instantRooms/shared/endOfStay';
import { useRoomExits } from '@/features/instantRooms/shared/useRoomExits';
import { hearOfStay, stayIn } from '@/features/instantRooms/state/patientStay';
import { t } from '@/foundation/i18n';
import type { RouteName } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { isCallOrRejoin } from './isCallOrRejoin';
import { navigationRef } from './navigationRef';
import { openOnTop } from './openOnTop';

/** The question that a doctor's instant room asks its patient, who may be on any screen meanwhile. */
export function useRoomQuestion(currentRoute?: RouteName) {
  const dispatch = useDispatch();
  const stay = useAppSelector(stayIn);
  const { question } = stay;
  /**
   * The page on which the patient agreed to leave the room. Once he has gone on to another, we don't lead him
   * home.
   */
  const leftFrom = useRef<string>(undefined);
  const { join, leave } = useRoomExits(
    openOnTop,
    () => navigationRef.getCurrentRoute()?.key === leftFrom.current,
  );
  const close = () => dispatch(hearOfStay({ question: null }));

  const isInCall = isCallOrRejoin(currentRoute);
  const joined = useAppSelector((state) => state.JoinedCallReducer.appointmentId);
  // Joining the call answers the question. During a call with another doctor it waits.
  const isAnswered =
    isInCall && question === 'joinEncounter' && !!joined && joined === stay.record?.appointmentId;
  // The waiting room's own page already says why the doctor has declined.
  const isRead =
    question === 'ended' && stay.stage === 'declined' && currentRoute === 'StartInstantAppointment';
  useEffect(() => {
    if (isAnswered || isRead) dispatch(hearOfStay({ question: null }));
  }, [dispatch, isAnswered, isRead]);

  if (!question || isInCall || isRead) return undefined;
  if (question === 'joinEncounter') {
    return {
      title: t('settingsScreen:success'),
      message: t('AppointmentDetails:joinEncounter'),
      onCancel: close,
      onConfirm() {
        close();
        join();
      },
    };
  }
  if (question === 'joinEarlier') {
    return {
      title: t('AppointmentDetails:alert'),
      message: t('AppointmentsScreen:earlierCallBegun'),
      onCancel: close,
      onConfirm() {
        close();
        openOnTop('Encounter', { appointmentId: stay.earlierCall!, from: 'instantAppointment' });
      },
    };
  }
  return {
    title: t(stay.stage === 'declined' ? 'notificationsScr:appointmentRejected' : 'AppointmentDetails:alert'),
    message: reasonOfEnd(stay),
    noCancelButton: true,
    onConfirm() {
      close();
      leftFrom.current = navigationRef.getCurrentRoute()?.key;
      leave('Doctor Leave room');
    },
  };
}
