import { useDispatch } from 'react-redux';
import { TypedText } from '@/components/TypedText';
import { UntakenText } from '@/components/UntakenText';
import { keepDraft } from '@/foundation/forms/DraftsReducer';
import type { AppointmentDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { untakenOrders } from '../rules/orderDrafts';

interface UntakenOrdersProps {
  appointment: AppointmentDTO;
  canPrescribe: boolean;
}

export function UntakenOrders({ appointment, canPrescribe }: UntakenOrdersProps) {
  const dispatch = useDispatch();
  const drafts = useAppSelector((state) => state.DraftsReducer);
  return untakenOrders(drafts, appointment, canPrescribe)
    .filter(({ words }) => words)
    .map(({ key, words }) => (
      <UntakenText key={key} onDiscard={() => dispatch(keepDraft({ key }))}>
        <TypedText selectable text={words} />
      </UntakenText>
    ));
}
