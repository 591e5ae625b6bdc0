/*
 * Shows the stored problem of an appointment, or the form that corrects it, inside one section.
 * The component keeps no state of its own: draft, open flag, busy flag and error arrive in `edit`,
 * and taps go back through its functions. The clock decides whether the pencil is offered, while
 * `edit.isOpen` alone decides between form and text.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { IconButton } from '@/components/IconButton';
import { Input } from '@/components/Input';
import { TypedText } from '@/components/TypedText';
import { UntakenText } from '@/components/UntakenText';
import { useAtTime } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import type { ProblemEdit } from '../hooks/useProblemEdit';
import { canEditProblem } from '../shared/appointmentRules';
import { Section } from './Section';

const TITLE = 'AppointmentWizardDetails:problemDescription';

/** The problem in the patient's own words. He can begin a correction until the start, and finish it later. */
export function ProblemDescription({
  appointment,
  edit,
}: {
  appointment: AppointmentDTO;
  edit: ProblemEdit;
}) {
  // A missing description becomes "", so the placeholder and the text below get a string in either
  // case.
  const stored = appointment.problemDetails ?? '';
  // This rules the pencil and the leftover draft, not the form: a form that is open when it turns
  // false stays open and can still be submitted. Once such a form is closed, the typed text
  // appears under the stored one, where it can be copied or discarded.
  const canEdit = useAtTime((now) => canEditProblem(appointment, now));
  // Closing with this button calls `setOpen` and not `discard`; throwing the draft away is a
  // separate button, shown once something is typed.
  const pencil = (
    <IconButton
      name={edit.isOpen ? 'close' : 'pencil'}
      size={20}
      label={t(edit.isOpen ? 'Generic:dismiss' : 'AppointmentDetails:editDes')}
      onPress={() => edit.setOpen(!edit.isOpen)}
    />
  );
  return (
    <Section title={TITLE} action={canEdit && pencil}>
      {edit.isOpen ? (
        // A tap that misses the field by a little must not fold the card around it.
        <Pressable accessible={false} tabIndex={-1} style={styles.form}>
          <Input
            multiline
            autoFocus
            height={SIZES.BASE * 6}
            accessibilityLabel={t(TITLE)}
            placeholder={stored}
            value={edit.text}
            editable={!edit.busy}
            onChangeText={edit.type}
            error={edit.error}
            style={styles.field}
          />
          <Button
            outline
            primary
            text={t('AppointmentDetails:update')}
            loading={edit.busy}
            disabled={edit.busy}
            onPress={edit.submit}
          />
          {edit.isTyped && (
            <Button white text={t('Generic:discard')} disabled={edit.busy} onPress={edit.discard} />
          )}
        </Pressable>
      ) : (
        <>
          <TypedText text={stored} />
          {!canEdit && edit.isTyped && (
            <UntakenText onDiscard={edit.discard}>
              <TypedText selectable text={edit.text} />
            </UntakenText>
          )}
        </>
      )}
    </Section>
  );
}

/**
 * The form's `gap` spaces its children, so the field adds no margin below itself.
 */
const styles = StyleSheet.create({
  form: { gap: SIZES.BASE / 2 },
  field: { marginBottom: 0, borderColor: COLORS.PRIMARY },
});
