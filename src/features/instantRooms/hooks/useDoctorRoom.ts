import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useLeavePage } from '@/components/useLeavePage';
import { failureText } from '@/foundation/api';
import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { alert } from '@/platform/alert';
import type { AccountId, DoctorProfile, ServerDateTime, Usd } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { notYet, useRead } from '@/store/useRead';
import { useWrite } from '@/store/useWrite';
import { currentPatientRecords } from '../state/currentPatientRecords';
import {
  doctorRoomOpened,
  isEntered,
  isInReview,
  nextPatientAsked,
  nextPatientStep,
  roomIn,
  showRoomNotice,
  type RoomNotice,
} from '../state/doctorRoom';
import { doctorRoomRecord } from '../state/doctorRoomRecord';
import { doctorLeaves, leaveRoom } from '../state/leaveRoom';
import { reasonDraftKey } from '../state/roomDrafts';
import {
  availabilityChange,
  declineAll,
  encounterStart,
  patientQuestion,
  patientStatusChange,
} from '../state/roomWrites';
import { patientCount, waitingList } from '../state/waitingLine';

const specialityDTOOf = ({ specialities }: DoctorProfile) =>
  (specialities ?? [])
    .filter(({ primarySpecialityId }) => primarySpecialityId == null)
    .map(({ specialityId: id, specialityName: name }) => ({ id, name, parentId: null }));

/** The room as the store holds it, and what the doctor can do in it. */
export function useDoctorRoom(profile: DoctorProfile) {
  const navigation = useNavigation<Navigation>();
  const leave = useLeavePage('Profile');
  const dispatch = useDispatch();
  const room = useAppSelector(roomIn);
  const { terms, patient, appointmentId } = room;
  const channel_name = terms?.channel_name ?? (`presence-${profile.id}` as const);

  const record = useRead(doctorRoomRecord, (state) => state.PusherDoctorDataReducer, undefined, {
    when: 'focused',
  });
  const count = useRead(
    patientCount,
    (state) => state.GetPatientCountReducer,
    isEntered(room) ? { channel_name } : notYet,
  );
  const patientList = useRead(
    waitingList,
    (state) => state.GetListOfAllPatientsInRoomReducer,
    isEntered(room) ? { presenceChannel: channel_name } : notYet,
  );
  useRead(
    currentPatientRecords,
    (state) => state.FetchPatientDataForDoctorViewInstantAppointmentReducer,
    patient ? { patientId: patient.patient.id } : notYet,
    { when: 'missing' },
  );

  function askAboutPatient() {
    if (isEntered(room)) dispatch(patientQuestion.request({ channel_name, userId: patient?.user_id }));
  }
  // No event tells when a patient corrects the complaint after being called, so we ask at each return to the page.
  const askAtReturn = useEffectEvent(askAboutPatient);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) askAtReturn();
  }, [isFocused]);

  /** The patient whom the doctor is declining in the open dialog, or all who wait. */
  const [declining, setDeclining] = useState<AccountId | 'all'>();
  const isChanging = useAppSelector((state) => state.ChangePatientStatusReducer.isLoading);
  const showNotice = (notice: RoomNotice | null) => dispatch(showRoomNotice(notice));
  /** When an answer arrives, the dialog may be about somebody else. */
  const closeDialogAbout = (whom?: AccountId | 'all') => declining === whom && setDeclining(undefined);
  const isHere =
    declining === 'all' ||
    (isInReview(room) && declining === patient?.user_id) ||
    patientList.data?.some(({ user_id }) => user_id === declining);
  if (declining !== undefined && !(isEntered(room) && isHere)) setDeclining(undefined);
  const draftKey = declining === undefined ? undefined : reasonDraftKey(declining);
  const patientStatus = useWrite(patientStatusChange, {
    draftKey,
    onSuccess: (_, [{ changeStatus }]) => closeDialogAbout(changeStatus.userId),
  });
  const everyone = useWrite(declineAll, { draftKey, onSuccess: () => closeDialogAbout('all') });
  const availability = useWrite(availabilityChange, {
    onError: () => showNotice({ text: t('DoctorInstantScreen:failureGenericMessage') }),
  });
  const leaving = useWrite(leaveRoom, {
    successText: () => (navigation.isFocused() ? undefined : t('Generic:success')),
    onSuccess: leave,
    onError(failure) {
      showNotice({ text: failureText(failure) });
      record.reload();
    },
  });
  const encounter = useWrite(encounterStart, {
    onError(failure) {
      if (navigation.isFocused()) alert(failureText(failure));
      // Perhaps another patient has been called, from another of the doctor's phones.
      record.reload();
    },
  });

  function startEncounter() {
    // If the server wants the previous visit dealt with first, only the room's record says which one that is.
    const begun = appointmentId && ((room.dealWithPrevious && record.data?.prevAppointment) || appointmentId);
    // A call that has begun can be joined even if the request below, which calls the patient again, fails.
    if (begun) navigation.navigate('Encounter', { appointmentId: begun, from: 'instantAppointment' });
    const which = begun
      ? { appointmentId: begun }
      : { specialityDTO: specialityDTOOf(profile), userId: patient?.user_id };
    encounter.send({ encounter: { channel_name, event_name: 'joinEncounter', ...which } });
  }

  function joinRoom() {
    const step = nextPatientStep(room, count.data);
    dispatch(nextPatientAsked(step));
    dispatch(encounterStart.reset());
    if (step === 'recover') askAboutPatient();
    else if (step === 'decide') setDeclining(patient?.user_id);
    else if (step === 'nobody') showNotice({ text: t('DoctorInstantScreen:noPatient') });
    else
      patientStatus.send({
        changeStatus: { channel_name, event_name: 'reviewStatus', specialityDTO: specialityDTOOf(profile) },
      });
  }

  function cancelInstantAppointment(cancel_reason: string) {
    const decline = {
      status: 'declined',
      cancel_reason,
      channel_name,
      event_name: 'appointmentCancelled',
    } as const;
    if (declining === 'all') everyone.send({ changeStatus: decline });
    else
      patientStatus.send({
        changeStatus: { ...decline, userId: declining, endTime: getCurrentDateTimeUTC() },
      });
  }

  return {
    room,
    record,
    count,
    /** How many patients wait. Until they are counted, or if that fails, we take the number in the room's record. */
    waiting: String(count.data ?? record.data?.patientCount ?? ''),
    patientList,
    declining,
    setDeclining,
    isDeclining: patientStatus.busy || everyone.busy,
    isCalling: patientStatus.busy,
    /** The current patient may be about to change. */
    isBusy: patientStatus.busy || isChanging || encounter.busy,
    isStarting: encounter.busy,
    isLeaving: leaving.busy,
    isSwitching: availability.busy,
    showNotice,
    joinRoom,
    cancelInstantAppointment,
    refresh() {
      for (const read of [record, count, patientList]) read.reload();
      askAboutPatient();
    },
    handleCreateRoom: (fee: Usd, roomEndTime: ServerDateTime) =>
      dispatch(doctorRoomOpened({ channel_name, roomEndTime, fee })),
    handleAvailabilityChange: (isOnline: boolean) =>
      availability.send({
        changeAvailabilityStatusData: { channel_name, availabilityStatus: isOnline ? 1 : 0 },
      }),
    handleLeaveRoom: () => leaving.send(doctorLeaves(channel_name, profile.id)),
    startEncounter,
  };
}

export type DoctorRoomControls = ReturnType<typeof useDoctorRoom>;
