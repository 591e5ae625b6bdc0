import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { DialogAnswers } from '@/components/DialogAnswers';
import { FixedField } from '@/components/FixedField';
import { Picker } from '@/components/Picker';
import { Text } from '@/components/Text';
import { TimeField } from '@/components/TimeField';
import { now } from '@/foundation/clock';
import { convertToUTC } from '@/foundation/format/dates';
import { getOnlyTimeForAvailability } from '@/foundation/format/DateUtils';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { ServerDateTime, Usd } from '@/records';
import { endOfRoom } from '../rules/endOfRoom';

const FEES = Array.from({ length: 16 }, (_, step) => step * 10);
const feeText = (fee: Usd) => (fee === 0 ? t('doctorProfile:free') : String(fee));

interface DoctorInstantFeesModalProps {
  /** The percentage that the platform keeps. */
  commissionRate: number | null | undefined;
  busy: boolean;
  onHide: () => void;
  handleCreateRoom: (fee: Usd, roomEndTime: ServerDateTime) => void;
}

/** Asks what a visit to the new room costs, and until when the room is open. */
export function DoctorInstantFeesModal({
  commissionRate,
  busy,
  onHide,
  handleCreateRoom,
}: DoctorInstantFeesModalProps) {
  const [startTime] = useState(() => new Date(now()));
  const [fee, setFee] = useState(0);
  const [endTime, setEndTime] = useState<string>();
  const [error, setError] = useState(() => t('Calendar:errors:endTime'));

  function check(time: string | undefined) {
    const end = endOfRoom(time, now());
    setError(end ? '' : t('Calendar:errors:endTime'));
    return end;
  }
  /** Takes the chosen end. If it cannot be used, the last good one stays. */
  function choose(time: string) {
    if (check(time)) setEndTime(time);
  }
  function save() {
    // The end can pass while this dialog is open.
    const end = !error && check(endTime);
    if (end) handleCreateRoom(fee, convertToUTC(end));
  }

  // The share stays blank while the commission is not known.
  const share = commissionRate == null ? '' : String(fee - (fee * commissionRate) / 100);
  const title = t('profileScreen:instantAppointment');
  return (
    <Dialog visible label={title} ignoreBackdrop onDismiss={onHide} style={styles.card}>
      <Text h2 bold ternary center role="heading" style={styles.title}>
        {title}
      </Text>
      <Picker
        noSearch
        title={t('DoctorInstantScreen:setFee')}
        list={FEES.map((id) => ({ id, name: feeText(id) }))}
        selectedValue={feeText(fee)}
        onValueChange={(_, chosen) => setFee(chosen)}
        disabled={busy}
        containerStyle={styles.picker}
      />
      <FixedField label="Calendar:amountYouGet" value={share} />
      <FixedField label="Calendar:startTime" value={getOnlyTimeForAvailability(startTime)} />
      <TimeField
        narrow
        label={t('Calendar:endTime')}
        value={endTime}
        before={startTime}
        minuteInterval={30}
        error={error}
        disabled={busy}
        onChange={choose}
      />
      <View style={styles.answers}>
        <DialogAnswers
          safeText={t('notificationsScr:close')}
          onSafePress={onHide}
          green
          text={t('healthRecords:save')}
          loading={busy}
          disabled={busy}
          onPress={save}
        />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  // The fields need a background on which their borders show.
  card: { backgroundColor: COLORS.BODY },
  title: { marginBottom: SIZES.BASE },
  picker: { marginBottom: SIZES.INPUT_MARGIN_BOTTOM },
  answers: { marginTop: SIZES.BASE / 2 },
});
