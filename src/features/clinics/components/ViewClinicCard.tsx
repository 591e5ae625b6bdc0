/*
 * Shows a clinic to a doctor, with the state of the membership between them and the one step that
 * can follow from it. The status is looked up in a table that gives the label, the color and the
 * possible move; a second table turns the move into a button. A press on the body opens or closes
 * the card, which is the only state kept here. Apply is on view at once, while Join and Leave wait
 * until the card is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Button, type ButtonProps } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { StatusDot } from '@/components/StatusDot';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TypedText } from '@/components/TypedText';
import { leftToRight } from '@/foundation/format/leftToRight';
import { t, type TranslationKey } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { Clinic } from '@/records';
import { clinicName } from '../shared/clinicTexts';
import { DoctorClinicStatus as Status } from '../state/DoctorClinicStatus';

type Move = 'apply' | 'join' | 'leave';

/**
 * Decides what the doctor can do. An accepted membership can be left, and one that waits for the
 * doctor, or that the doctor declined, can be joined. Where the clinic has yet to answer or has
 * declined, there is no move and so no button. The keys are unknown, so any status can be looked
 * up without a cast.
 */
const STATUSES = new Map<unknown, { label: TranslationKey; color: string; move?: Move }>([
  [Status.ACCEPTED, { label: 'myClinic:accept', color: COLORS.SUCCESS, move: 'leave' }],
  [Status.PENDING_DOCTOR, { label: 'myClinic:pendingDoctor', color: COLORS.PENDING, move: 'join' }],
  [Status.PENDING_CLINIC, { label: 'myClinic:pendingClinic', color: COLORS.PENDING }],
  [Status.DECLINE_DOCTOR, { label: 'myClinic:declineDoctor', color: COLORS.RED, move: 'join' }],
  [Status.DECLINE_CLINIC, { label: 'myClinic:declineClinic', color: COLORS.RED }],
]);

const green = { color: COLORS.SUCCESS, textStyle: { color: COLORS.TEXT_TERNARY } };
/**
 * The fixed width of Apply is tied to the room that besideApply leaves for it, so the two have to
 * change together.
 */
const MOVES: Record<Move, { label: TranslationKey; look: ButtonProps }> = {
  apply: { label: 'myClinic:apply', look: { ...green, width: 100 } },
  join: { label: 'Appoinments:join', look: { ...green, width: '50%' } },
  leave: { label: 'encounterScr:leave', look: { red: true, width: '50%' } },
};

interface ViewClinicCardProps extends Pick<ButtonProps, 'loading' | 'disabled'> {
  clinic: Clinic;
  /** Offers Apply, in place of Join or Leave. */
  applyClinic?: boolean;
  /**
   * Runs for whichever button is shown and is not told which one. The parent has to derive the
   * move from the clinic's status and from applyClinic.
   */
  onPress: () => void;
}

export function ViewClinicCard({ clinic, applyClinic, ...pressing }: ViewClinicCardProps) {
  const [expanded, setExpanded] = useState(false);
  const name = clinicName(clinic);
  // Without a clinicDescription all three are undefined, and their lines are left out.
  const { phone, website, description } = clinic.clinicDescription ?? {};
  // Undefined for a status that is not in the table. Then there is no dot and no Join or Leave,
  // while Apply does not depend on it.
  const status = STATUSES.get(clinic.doctorStatus);

  // What the parent passes for loading, disabled and onPress is spread last, so it wins over the
  // look.
  const buttonFor = ({ label, look }: (typeof MOVES)[Move]) => (
    <Button small text={t(label)} accessibilityLabel={`${t(label)}, ${name}`} {...look} {...pressing} />
  );

  return (
    <View role="listitem" style={styles.card}>
      <Touchable
        role="button"
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        style={styles.body}
      >
        <View style={[styles.top, applyClinic && styles.besideApply]}>
          <Avatar icon="clinic" uri={clinic.image} />
          <View style={styles.grows}>
            <Text h3 bold left secondary numberOfLines={2}>
              {name}
            </Text>
            {status && <StatusDot small color={status.color} label={t(status.label)} />}
          </View>
        </View>
        <Line label="settingsScreen:phoneNumber" value={phone && leftToRight(phone)} />
        <Line label="AppointmentsScreen:website" value={website} />
        <Line label="AppointmentsScreen:location" value={clinic.clinicAddress?.city} />
        {expanded && <Line label="healthRecords:description" value={description} />}
        <Icon name={expanded ? 'chevronUp' : 'chevronDown'} size={20} style={styles.arrow} />
      </Touchable>
      {/* The buttons are beside the touchable: a screen reader could not reach them inside it. */}
      {applyClinic && <View style={styles.apply}>{buttonFor(MOVES.apply)}</View>}
      {!applyClinic && expanded && status?.move && (
        <View style={styles.move}>{buttonFor(MOVES[status.move])}</View>
      )}
    </View>
  );
}

/**
 * Draws nothing for null, undefined or an empty text, so a missing detail leaves no label without
 * a value.
 */
const Line = ({ label, value }: { label: TranslationKey; value?: string | null }) =>
  value ? (
    <View style={styles.line}>
      <Text h4 secondary>{`${t(label)}:`}</Text>
      <View style={styles.shrinks}>
        <TypedText text={value} />
      </View>
    </View>
  ) : null;

/**
 * Apply lies over the card, at the same distance from the edge as the padding of the body. The
 * heading therefore keeps 108 free at its end: 100 for the button and 8 between the two. Without
 * that a long name would run under the button.
 */
const styles = StyleSheet.create({
  card: { ...card, padding: 0, marginBottom: SIZES.BASE * 0.75 },
  body: { gap: SIZES.BASE / 4, padding: SIZES.BASE, paddingBottom: SIZES.BASE / 2 },
  top: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75, marginBottom: SIZES.BASE / 2 },
  besideApply: { paddingEnd: 108 },
  grows: { flex: 1 },
  shrinks: { flexShrink: 1 },
  line: { flexDirection: 'row', gap: SIZES.BASE / 2 },
  arrow: { alignSelf: 'center' },
  apply: { position: 'absolute', top: SIZES.BASE * 1.5, end: SIZES.BASE },
  move: { alignItems: 'center', paddingBottom: SIZES.BASE },
});
