import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Input } from '@/components/Input';
import { RetryRow } from '@/components/RetryRow';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO, AppointmentId, AppointmentLabMeta } from '@/records';
import type { Reading } from '@/store/useRead';
import { diagnosticDraftKey } from '../rules/orderDrafts';

interface OtherDiagnosticsTabProps {
  appointmentId: AppointmentId;
  busy: boolean;
  /** The appointment with what is ordered already. The selection starts from it, so nothing can be added before. */
  order: Reading<AppointmentDTO>;
  onAdd: (meta: AppointmentLabMeta) => void;
}

const EMPTY: AppointmentLabMeta = { type: '', bodyArea: '', notes: '' };
const errorsOf = ({ type }: AppointmentLabMeta) => ({ type: type.trim() ? '' : 'Required' });

/** The form for an examination that is no lab test, such as an X-ray. It is sent together with the selected labs. */
export function OtherDiagnosticsTab({ appointmentId, busy, order, onAdd }: OtherDiagnosticsTabProps) {
  const form = useForm(EMPTY, errorsOf, {}, diagnosticDraftKey(appointmentId));
  const add = (meta: AppointmentLabMeta) => {
    form.discard();
    onAdd(meta);
  };
  return (
    <GlobalWrapper
      scroll
      footer={
        order.failed && !order.data ? (
          <RetryRow onRetry={order.reload} />
        ) : (
          <Button
            main
            primary
            text={t('AppointmentDetails:add')}
            disabled={busy || !order.data}
            onPress={() => form.submit(add)}
          />
        )
      }
    >
      <Input
        {...form.textField('type')}
        {...form.leadsTo('bodyArea')}
        label={t('Requisition:type')}
        placeholder="e.g. X-Ray"
      />
      <Input
        {...form.textField('bodyArea')}
        {...form.leadsTo('notes')}
        label={t('Requisition:bodyArea')}
        placeholder="e.g. Chest"
      />
      <Input
        {...form.textField('notes')}
        multiline
        height={100}
        label={t('Requisition:includeHere')}
        placeholder={t('Requisition:additionalNotes')}
      />
    </GlobalWrapper>
  );
}
