import { useDispatch } from 'react-redux';
import { t } from '@/foundation/i18n';
import type { RouteParams } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';
import { leaveRoom, patientLeaves } from '../state/leaveRoom';
import { checkStay, isOver, joinFromRoom, stayIn } from '../state/patientStay';

type Navigate = <Name extends 'Home' | 'Encounter'>(name: Name, params?: RouteParams[Name]) => void;

/**
 * The two ways out of a waiting room: into the consultation, or home. After a leave we open the home page only if
 * the patient `isStillThere`, on the page where he has asked to leave.
 */
export function useRoomExits(navigate: Navigate, isStillThere = () => true) {
  const dispatch = useDispatch();
  const { stage, record } = useAppSelector(stayIn);
  const patientId = useAppSelector((state) => state.PatientProfileReducer.patientProfile?.id);
  const goHome = () => navigate('Home');
  const leaving = useWrite(leaveRoom, {
    errorText: () => t('DoctorInstantScreen:errorLeaveRoom'),
    onSuccess: () => isStillThere() && goHome(),
  });

  function leave(reason: 'Patient Leave room success' | 'Doctor Leave room') {
    logEvent('Instant_Appointment', { type: 'Leave Room', status: reason });
    if (!record || !patientId) return goHome();
    const request = patientLeaves(record, patientId);
    if (!isOver(stage)) return leaving.send(request);
    dispatch(leaveRoom.request(request));
    goHome();
  }

  function join() {
    if (!record?.appointmentId) return void dispatch(checkStay());
    logEvent('Instant_Appointment', {
      type: 'Encounter Joined',
      route: 'Instant Appointment',
      role: 'Patient',
    });
    dispatch(joinFromRoom());
    navigate('Encounter', { appointmentId: record.appointmentId, from: 'instantAppointment' });
  }

  return { leave, join, isLeaving: leaving.busy };
}
