/*
 * Draws the call for both doctor and patient, and decides which of its layers shows: the video
 * kit, the countdown, the way in, the patient card, the chat or one of the closing questions. The
 * `step` from `useEncounter` drives the sequence, while local state holds only what is open on
 * top. An unsaved patient card comes first: it holds back the questions after the call, and any
 * other way out, until it is hidden.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmToast } from '@/components/ConfirmToast';
import { RateUsModal } from '@/components/RateUsModal';
import { patientNameOf } from '@/features/appointments/shared/patientNameOf';
import { useAppointment } from '@/features/appointments/shared/useAppointment';
import { EncounterChatModal } from '@/features/chat/shared/EncounterChatModal';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Countdown } from '../components/Countdown';
import { MessageButton } from '../components/MessageButton';
import { OtherParty } from '../components/OtherParty';
import { PatientCardButton } from '../components/PatientCardButton';
import { WayIn } from '../components/WayIn';
import type { Encounter } from '../hooks/useEncounter';
import { StreamFallbackOptions, VideoCallKit, type RtcStyleProps } from '../kit';

/**
 * Passing `patientCard` also marks the viewer as the doctor: the other party's name, the picture
 * styles and the place of the countdown depend on it.
 */
interface EncounterViewProps {
  encounter: Encounter;
  /** Draws the patient card, which only doctors have. */
  patientCard?: (card: { visible: boolean; onHide: () => void }) => ReactNode;
  /** The patient card holds unsaved words, so it shows once more before the doctor leaves the call. */
  isCardUnsaved?: boolean;
}

/** The call with all that lies over it, and the questions after it. */
export function EncounterView({ encounter, patientCard, isCardUnsaved = false }: EncounterViewProps) {
  const { appointmentId, userRole, channelInfo, step, isInView, problem } = encounter;
  const [isChatModalVisible, setIsChatModalVisible] = useState(false);
  const [unreadMessageCount, setUnreadMessageCount] = useState(0);
  const [isPatientCardVisible, setIsPatientCardVisible] = useState(false);
  // The way out that waits for the card to be hidden. While it is set, `isCalling` is false and
  // the video kit is not drawn.
  const [wayOut, setWayOut] = useState<() => void>();
  // Turning false removes the kit, the countdown and the chat together, so a page out of view or
  // with a problem shows no call.
  const isCalling = step === 'call' && isInView && !problem && !wayOut;
  // Undefined until the channel information has come, and also when that holds no appointment.
  // There is no countdown then.
  const endTime = channelInfo?.tokenInformation.appointmentDTO?.endTime;
  const { data: appointment, failed } = useAppointment(appointmentId, { when: 'missing' });
  // An empty name falls back to the general word for patient or doctor. `OtherParty` gets the
  // result only once the appointment is there or has failed to load, so the general word does not
  // flash up during loading.
  const otherName = patientCard
    ? (appointment && patientNameOf(appointment)) || t('registerScreen:userPatient')
    : fullName(appointment?.doctor) || t('registerScreen:userDoctor');
  // A question waits while the patient card is open, even if `step` has already moved on to it.
  const asks = (question: typeof step) => isInView && !isPatientCardVisible && step === question;

  // Opens the card if it holds unsaved words and closes it otherwise. `EndCall` runs at once in
  // both cases, and only the questions wait for the card.
  function endCall() {
    setIsPatientCardVisible(isCardUnsaved);
    encounter.callbacks.EndCall();
  }
  // Wraps a way out for a button. With a saved card it runs directly, otherwise it is stored and
  // the card opens, so that `hideCard` can run it later.
  const leaveBy = (way: () => void) => () => {
    if (!isCardUnsaved) return way();
    // React calls a function given to a state setter, so `way` is wrapped in another. Without the
    // wrapper, the doctor would leave at once.
    setWayOut(() => way);
    setIsPatientCardVisible(true);
  };
  // Runs the stored way out, if there is one. When the card was opened by its button during the
  // call, hiding it just returns to the call.
  function hideCard() {
    setIsPatientCardVisible(false);
    wayOut?.();
  }

  return (
    <View style={[styles.page, isCalling && !!channelInfo && styles.inCall]}>
      {channelInfo && isCalling && (
        <VideoCallKit
          rtcProps={{
            appId: channelInfo.agoraAppId,
            channel: channelInfo.tokenInformation.channelName,
            token: channelInfo.tokenInformation.token,
            dualStreamMode: StreamFallbackOptions.AudioOnly,
            ...encounter.sent,
          }}
          styleProps={patientCard ? videoStyleProps : underArrow}
          callbacks={{ ...encounter.callbacks, EndCall: endCall }}
          encounterData={{ userRole }}
          showBottomButtons={!isChatModalVisible}
          renderMessageButton={() => (
            <MessageButton unreadCount={unreadMessageCount} onPress={() => setIsChatModalVisible(true)} />
          )}
          patientCard={() => <PatientCardButton onPress={() => setIsPatientCardVisible(true)} />}
        >
          <OtherParty name={appointment || failed ? otherName : undefined} hasCome={encounter.hasMet} />
        </VideoCallKit>
      )}
      {endTime && isCalling && !isChatModalVisible && (
        <View style={[styles.countdown, !!patientCard && styles.besidePatientCard]}>
          <Countdown endTime={endTime} />
        </View>
      )}
      {step === 'call' && (!channelInfo || !!problem) && (
        <WayIn
          problem={problem}
          onRetry={encounter.retry}
          onGiveUp={leaveBy(encounter.giveUp)}
          onOpenDetails={leaveBy(encounter.openDetails)}
          onOpenCard={patientCard && (() => setIsPatientCardVisible(true))}
        />
      )}

      {patientCard?.({
        visible: isInView && isPatientCardVisible,
        onHide: hideCard,
      })}
      <EncounterChatModal
        appointmentId={appointmentId}
        visible={isCalling && isChatModalVisible}
        onHide={() => setIsChatModalVisible(false)}
        setUnreadMessageCount={setUnreadMessageCount}
      />
      <ConfirmToast
        visible={asks('share')}
        title={t('Menu:share')}
        message={t('encounterScr:shareModalMsg')}
        cancelText={t('encounterScr:cancel')}
        confirmText={t('encounterScr:allow')}
        onCancel={encounter.doNotShare}
        onConfirm={encounter.share}
      />
      <ConfirmToast
        visible={asks('leave')}
        title={t('encounterScr:leave')}
        message={t('encounterScr:sureLeave')}
        onCancel={encounter.leaveWithoutReview}
        onConfirm={encounter.review}
      />
      <RateUsModal visible={asks('rate')} onHide={encounter.leave} />
    </View>
  );
}

/** The row above the call's buttons. It holds the countdown and the doctor's button for the patient card. */
const ROW_ABOVE = { bottom: 95, height: 70 };

/**
 * The container of the remote buttons starts at the bottom edge and is 95 + 70 = 165 high, so its
 * top 70 coincide with `ROW_ABOVE`. The top padding is half of what a touch target leaves free in
 * that row, which centres the button at the height of the countdown.
 */
const videoStyleProps: RtcStyleProps = {
  minViewStyles: { width: 150, height: 200, borderRadius: SIZES.CARD_BORDER_RADIUS, overflow: 'hidden' },
  minViewContainer: { top: SIZES.BASE, height: 200, paddingStart: SIZES.BASE },
  // The picture can be white, so the controls lie on a fade to black.
  maxViewRemoteBtnContainer: {
    bottom: 0,
    height: ROW_ABOVE.bottom + ROW_ABOVE.height,
    paddingTop: (ROW_ABOVE.height - SIZES.TOUCH_TARGET) / 2,
    paddingStart: SIZES.BASE,
    alignItems: 'flex-start',
    justifyContent: 'flex-start',
    boxShadow: 'inset 0 -130px 60px -60px rgba(0, 0, 0, 0.75)',
  },
};

/** A patient's own picture lies below the arrow that leads back. */
const underArrow: RtcStyleProps = {
  ...videoStyleProps,
  minViewContainer: [videoStyleProps.minViewContainer, { top: SIZES.BASE * 4.5 }],
};

/**
 * The countdown's row spans the width above the picture. `pointerEvents: 'none'` lets presses
 * through to the patient card button in the same row, and for a doctor the time moves to the end
 * side, away from that button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.BODY },
  inCall: { backgroundColor: COLORS.BLACK },
  countdown: {
    ...ROW_ABOVE,
    position: 'absolute',
    start: SIZES.BASE,
    end: SIZES.BASE,
    zIndex: 11,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  besidePatientCard: { alignItems: 'flex-end' },
});
