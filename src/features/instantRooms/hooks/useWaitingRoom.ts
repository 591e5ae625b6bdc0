import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useLeavePage } from '@/components/useLeavePage';
import { failureText } from '@/foundation/api';
import { useTextDraft } from '@/foundation/forms/useTextDraft';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { showToast } from '@/foundation/toast/toastState';
import { useAppSelector } from '@/store/useAppSelector';
import { useRead } from '@/store/useRead';
import { useWrite } from '@/store/useWrite';
import { checkStay, isInside, isOver, stayIn } from '../state/patientStay';
import { problemDescriptionChange } from '../state/problemDescription';
import { pusherSpecialty } from '../state/pusherSpecialty';
import { complaintDraftKey } from '../state/roomDrafts';
import { roomEntry } from '../state/roomEntry';
import { useRoomExits } from '../shared/useRoomExits';

const LONGEST_DESCRIPTION = 500;

/** What the patient sees and does in the waiting room. The stay itself is in the store. */
export function useWaitingRoom({ navigation, route }: ScreenProps<'StartInstantAppointment'>) {
  const { pusherData } = route.params;
  const dispatch = useDispatch();
  const stay = useAppSelector(stayIn);
  const { stage, record } = stay;
  // We read this ahead for the page of specialities, to which a patient may go after leaving this one.
  useRead(pusherSpecialty, (state) => state.PusherSpecialtyReducer, undefined, { when: 'missing' });
  const leavePage = useLeavePage();
  const leaveWizard = useLeavePage('BookAppointmentOption');
  const exits = useRoomExits(navigation.navigate, navigation.isFocused);

  const { send: enter, busy: isEntering } = useWrite(roomEntry, {
    // A patient who has gone to another page meanwhile has a place all the same, and has paid for it.
    successText: () => (navigation.isFocused() ? undefined : t('AppointmentsScreen:bookSuccess')),
    errorText: failureText,
    onError(refusal) {
      showToast('error', failureText(refusal));
      leavePage();
    },
  });
  useEffect(() => enter(pusherData), [enter, pusherData]);

  // The stay can also be given up on another screen.
  const endStay = useEffectEvent(leaveWizard);
  const hasBeenIn = useRef(false);
  useEffect(() => {
    if (hasBeenIn.current && (stage === 'none' || stage === 'held')) endStay();
    hasBeenIn.current = isOver(stage) || (stage !== 'entering' && isInside(stage));
  }, [stage]);

  const problemDetails = record?.problemDetails ?? '';
  const draftKey = complaintDraftKey(record);
  const draft = useTextDraft(draftKey, problemDetails);
  const [isEditDesc, setIsEditDesc] = useState(draft.isTyped);
  const isLengthWrong = draft.isTyped && (draft.text === '' || draft.text.length > LONGEST_DESCRIPTION);
  const description = useWrite(problemDescriptionChange, {
    draftKey,
    successText: t('Generic:success'),
    errorText: () => t('Generic:error'),
    onChangedMeanwhile: draft.showBoth,
    // If more was typed since, the editor stays open: that is not saved yet.
    onSuccess: (_, [{ data }]) => setIsEditDesc(data.problem_details !== draft.text),
  });

  const [isQueueShown, setIsQueueShown] = useState(false);
  const [isLeaveAsked, setIsLeaveAsked] = useState(false);

  function leave() {
    setIsLeaveAsked(false);
    exits.leave('Patient Leave room success');
  }

  return {
    state: {
      stay,
      /** The patient is entering this room, but the store still holds the stay in another one. */
      isElsewhere: isEntering && record?.channelName !== pusherData.channel_name,
      isJoined: stage === 'calledIn' && !isQueueShown,
      problemDetails,
      newProblemDetails: draft.text,
      isProblemTyped: draft.isTyped,
      isEditDesc,
      descriptionErr: isLengthWrong ? t('AppointmentDetails:instantDescriptionErr') : '',
      isLoadingChangeProblemDescription: description.busy,
      isLeaving: exits.isLeaving,
      isLeaveAsked,
    },
    actions: {
      setNewProblemDetails: draft.type,
      setIsEditDesc,
      cancelEdit() {
        draft.discard();
        setIsEditDesc(false);
      },
      handleProblemDetailsEdit() {
        if (record)
          description.send({
            data: { problem_details: draft.text, channel_name: record.channelName },
            over: draft.over,
          });
      },
      setIsJoined: (isJoined: boolean) => setIsQueueShown(!isJoined),
      handleJoinEncounter: exits.join,
      refresh: () => dispatch(checkStay()),
      /** Asks first, unless the stay is over: then nothing is lost by leaving. */
      askToLeave() {
        if (isOver(stage)) return leave();
        // We may have missed that the doctor has begun the call, and then leaving can cost the fee.
        dispatch(checkStay());
        setIsLeaveAsked(true);
      },
      setShowLeaveRoomToast: setIsLeaveAsked,
      handleLeave: leave,
    },
  };
}

export type WaitingRoomBundle = ReturnType<typeof useWaitingRoom>;
