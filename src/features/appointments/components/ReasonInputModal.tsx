/*
 * Asks for confirmation of one of three steps about an appointment, with a reason or a status to
 * pick where the step has such a list. `type` selects an entry of `MODES`, which supplies the
 * titles and the choices. The dialog hands over its text on confirming, and this component adds
 * the picked choice before passing both to the caller.
 */
import { useState, type ReactNode } from 'react';
import { Picker } from '@/components/Picker';
import { ReasonDialog } from '@/components/ReasonDialog';
import { t } from '@/foundation/i18n';
import type { DoctorCallStatus, NotConductedReason } from '@/records';
import { getChangeCallStatusValues, getNotConductedReasonValues } from '../shared/statusLabels';
import { changeCallStatusValues, notConductedReasonValues } from '../state/AppointmentStatus';

/**
 * `as const` keeps the keys and translation keys as literal types. A new entry extends
 * `ReasonType` by itself, but the icon, the text field and the rule for continuing depend on a
 * comparison with `call_status` further down.
 */
const MODES = {
  decline: {
    title: 'AppointmentDetails:declineAppointment',
    question: 'AppointmentDetails:areSureDecline',
    choices: undefined,
  },
  not_conducted: {
    title: 'AppointmentDetails:notConducted',
    question: 'AppointmentDetails:areSureNotConducted',
    choices: { values: notConductedReasonValues, nameOf: getNotConductedReasonValues },
  },
  call_status: {
    title: 'AppointmentDetails:callStatus',
    question: 'AppointmentDetails:changeCallStatus',
    choices: { values: changeCallStatusValues, nameOf: getChangeCallStatusValues },
  },
} as const;

export type ReasonType = keyof typeof MODES;

/**
 * Both parts are handed over in every mode. A decline has no picker, so its `choice` is "".
 */
export interface ReasonAnswer {
  text: string;
  /** The chosen reason, or "" without one. */
  choice: NotConductedReason | DoctorCallStatus | '';
}

interface ReasonInputModalProps {
  type: ReasonType;
  visible: boolean;
  busy?: boolean;
  onHide: () => void;
  onConfirm: (answer: ReasonAnswer) => void;
  /** Shown below the question. */
  children?: ReactNode;
}

/** Mount this dialog afresh each time it opens, since it remembers the last choice. */
export function ReasonInputModal({ type, onConfirm, children, ...dialog }: ReasonInputModalProps) {
  const { title, question, choices } = MODES[type];
  const [choice, setChoice] = useState<ReasonAnswer['choice']>('');
  // A call status is picked and not written, so the dialog drops its text field and waits for a
  // choice. The test is `choice !== ''` and not truthiness, because 0 is a valid status and must
  // allow continuing. In the other modes the choice is optional: `not_conducted` without one is
  // confirmed as "".
  const isAboutCall = type === 'call_status';
  return (
    <ReasonDialog
      {...dialog}
      title={t(title)}
      question={t(question)}
      icon={isAboutCall ? 'phone' : 'warning'}
      withoutText={isAboutCall}
      canContinue={!isAboutCall || choice !== ''}
      onConfirm={(text) => onConfirm({ text, choice })}
    >
      {children}
      {choices && (
        <Picker
          primary
          noSearch
          title={t('AppointmentDetails:enterReason')}
          list={Object.values(choices.values).map((id) => ({ id, name: choices.nameOf(id) }))}
          selectedValue={choices.nameOf(choice)}
          disabled={dialog.busy}
          onValueChange={(_, id) => setChoice(id)}
        />
      )}
    </ReasonDialog>
  );
}
