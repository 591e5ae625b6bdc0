import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useHoldSession } from '@/features/accounts/shared/useHoldSession';
import { AppointmentStatus } from '@/features/appointments/state/AppointmentStatus';
import { useFullScreen } from '@/features/shell/shared/useFullScreen';
import { isRatingDue } from '@/foundation/appStore/ratingSchedule';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { t } from '@/foundation/i18n';
import type { RouteParams } from '@/foundation/routes';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { holdBackKey } from '@/platform/backKey';
import { shareText } from '@/platform/links';
import { useAppSelector } from '@/store/useAppSelector';
import type { RtcCallbacks } from '../kit';
import { noteJoinedCall } from '../state/joinedCall';
import { useChannelInfo, type Problem } from './useChannelInfo';
import { useRefusedMedia } from './useRefusedMedia';
import { useWaysOut } from './useWaysOut';

/** The call, and then the questions after it. */
type Step = 'call' | 'share' | 'leave' | 'rate';

export type Visit = Extract<RouteParams['Encounter'], { appointmentId: unknown }>;

/** One visit by video, from its opening to the page after it. */
export function useEncounter({ appointmentId, from }: Visit) {
  useFullScreen();
  useFocusEffect(holdBackKey);
  const isInView = useIsFocused();
  const userRole = useAppSelector((state) => state.LoginReducer.userRole);
  const { channelInfo, ...wayIn } = useChannelInfo(appointmentId);
  const waysOut = useWaysOut(appointmentId);
  const [step, setStep] = useState<Step>('call');
  const [engineProblem, setEngineProblem] = useState<Problem>();
  const [isMeeting, setIsMeeting] = useState(false);
  const hadMet = useAppSelector(
    ({ JoinedCallReducer: joined }) => joined.appointmentId === appointmentId && !!joined.hasMet,
  );
  const hasMet = isMeeting || hadMet;
  // We keep this here, so that a camera that was switched off is still off when the user comes back from another page.
  const [sent, setSent] = useState({ enableAudio: true, enableVideo: true });

  const { doctorId, status } = channelInfo?.tokenInformation.appointmentDTO ?? {};
  const isPatient = userRole === 'ROLE_PATIENT';
  useRefusedMedia(isMeeting && step === 'call' && isInView);

  // The user stays signed in even while another page covers the call, since he can come back to it.
  useHoldSession(!!channelInfo && step === 'call');

  const dispatch = useDispatch();
  // We also note the call at each return to its page: another call may have been opened over this one.
  const isOpen = !!channelInfo && step === 'call' && isInView;
  useEffect(() => {
    if (isOpen) dispatch(noteJoinedCall({ appointmentId, hasMet }));
  }, [dispatch, isOpen, appointmentId, hasMet]);

  function review() {
    if (isPatient && doctorId) waysOut.openReview(doctorId);
    else waysOut.goHome();
  }

  function leave() {
    if (from) waysOut.openDetails();
    else waysOut.goHome();
  }

  return {
    appointmentId,
    userRole,
    channelInfo,
    step,
    /** False while another page covers the call, which then neither shows nor sends anything. */
    isInView,
    /** The other person has been in the call, also before a restart of the app. */
    hasMet,
    problem: engineProblem ?? wayIn.problem,

    /** Tries again with a new token, since the channel may have refused the old one. */
    retry() {
      setEngineProblem(undefined);
      wayIn.renew();
    },
    giveUp: waysOut.goBack,
    openDetails: waysOut.openDetails,
    sent,
    callbacks: {
      UserJoined: () => setIsMeeting(true),
      EndCall() {
        dispatch(noteJoinedCall({}));
        setStep('share');
      },
      EngineFailed: (why) =>
        setEngineProblem({ text: t(why ? 'encounterScr:joinedElsewhere' : 'Generic:error'), why }),
      LocalMuteAudio: (muted) => setSent((held) => ({ ...held, enableAudio: !muted })),
      LocalMuteVideo: (muted) => setSent((held) => ({ ...held, enableVideo: !muted })),
    } satisfies RtcCallbacks,

    async share() {
      const { shared, failure } = await shareText(
        `${t('encounterScr:shareMsg')}\n${ServiceConfig.STORE_LINK}`,
      );
      if (shared) logEvent('share', { type: 'App Shared' });
      if (failure) alert(failure);
      else setStep('leave');
    },
    doNotShare() {
      if (isPatient && doctorId && (status ?? 0) >= AppointmentStatus.INSTANT_PENDING) waysOut.openDetails();
      else review();
    },
    review,
    async leaveWithoutReview() {
      if (await isRatingDue()) setStep('rate');
      else leave();
    },
    leave,
  };
}

export type Encounter = ReturnType<typeof useEncounter>;
