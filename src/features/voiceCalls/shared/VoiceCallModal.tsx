/*
 * Shows the sheet from which a phone number is called. Two hooks do the work: one borrows the line
 * while the sheet is mounted, the other runs the call. A press on the call button checks the
 * number, then the line, and only then dials. The call's status decides which controls are there:
 * during a call the number is locked and closing is disabled, so the user has to hang up first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { HangUpButton } from '@/components/HangUpButton';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { LiveText } from '@/components/LiveText';
import { nationalNumberOf, PhoneInput } from '@/components/PhoneInput';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { showToast } from '@/foundation/toast/toastState';
import { useVoiceCall } from '../hooks/useVoiceCall';
import { useVoiceLine } from '../hooks/useVoiceLine';
import { getVoiceCallType } from '../rules/callStatus';

interface VoiceCallModalProps {
  visible: boolean;
  onHide: () => void;
  /**
   * The caller owns the text of the number, and `setPhone` reports each edit to it. The country
   * stays within the sheet.
   */
  phone?: string;
  setPhone: (phone: string) => void;
}

/** Calls a patient's phone over a borrowed line. Hiding it ends the call and gives the line back. */
export function VoiceCallModal({ visible, ...props }: VoiceCallModalProps) {
  // Unmounting, rather than hiding, is what triggers the cleanup in both hooks. It also means that
  // country, error and call status start afresh at each opening.
  return visible && <VoiceCallSheet {...props} />;
}

/**
 * Dismissing the dialog calls `call.end`, not `onHide`, so it hangs up but leaves the sheet open.
 * Only the close button hides it.
 */
function VoiceCallSheet({ onHide, phone = '', setPhone }: Omit<VoiceCallModalProps, 'visible'>) {
  const [country, setCountry] = useState('LY');
  const [error, setError] = useState('');
  const { line, isLoading } = useVoiceLine();
  const call = useVoiceCall();

  // The checks run from what the user can correct to what he cannot: first the field, with an
  // error beside it, then the line, with a toast.
  async function handleCall() {
    // A number of nothing but spaces counts as empty.
    if (!phone.trim()) return setError(t('OnboardingWizard:required'));
    // During this wait the button is still enabled and the sheet may close. `dial` covers both, as
    // it refuses a second call and any call after the removal.
    const number = await nationalNumberOf(country, phone);
    if (!number) return setError(t('OnboardingWizard:invalidPhone'));
    // There is no line if borrowing failed, and without its server no address can be built.
    if (!line?.sipServer) return showToast('error', t('voiceCall:noNumber'));
    call.dial(`sip:0${number}@${line.sipServer}`);
  }

  return (
    <Dialog
      sheet
      visible
      label={t('AppointmentsScreen:call')}
      ignoreBackdrop
      onDismiss={call.end}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <IconButton
        name="close"
        label={t('notificationsScr:close')}
        disabled={call.isActive}
        onPress={onHide}
        style={[styles.close, call.isActive && styles.disabled]}
      />
      <View style={styles.picture}>
        <Icon name="phone" size={56} color={COLORS.WHITE} />
      </View>
      <PhoneInput
        label={t('settingsScreen:phoneNumber')}
        placeholder={t('registerScreen:phone')}
        value={{ country, text: phone, international: '' }}
        editable={!call.isActive}
        error={error}
        onChange={(entry) => {
          setPhone(entry.text);
          setCountry(entry.country);
          // The error belonged to the old entry, and the next press checks again.
          setError('');
        }}
      />
      <View>
        <Text h5 left>
          {t('voiceCall:callStatus')}
        </Text>
        <LiveText h3 bold ternary left text={getVoiceCallType(call.mainStatus)} />
      </View>
      <View style={styles.buttons}>
        {call.isActive && (
          <>
            <RoundButton
              onlyIcon
              round
              color="primary"
              aria-label={t(call.muted ? 'videoCall:unmute' : 'videoCall:mute')}
              icon={<Icon name={call.muted ? 'microphoneOff' : 'microphone'} color={COLORS.WHITE} />}
              onPress={call.toggleMuted}
            />
            <HangUpButton onPress={call.end} />
          </>
        )}
        <RoundButton
          onlyIcon
          round
          color={COLORS.FEEDBACK_POSITIVE}
          aria-label={t('AppointmentsScreen:call')}
          icon={<Icon name="phone" color={COLORS.TEXT_TERNARY} />}
          loading={isLoading}
          disabled={isLoading || call.isActive}
          onPress={handleCall}
        />
      </View>
    </Dialog>
  );
}

/**
 * The picture is a circle, as its radius of 56 is half of its 112 sides.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: COLORS.BODY },
  content: { gap: SIZES.BASE },
  close: { alignSelf: 'flex-end', margin: -SIZES.BASE / 2 },
  disabled: { opacity: 0.4 },
  picture: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 112,
    height: 112,
    borderRadius: 56,
    backgroundColor: COLORS.PRIMARY,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
