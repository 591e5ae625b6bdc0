import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useRoomExits } from '@/features/instantRooms/shared/useRoomExits';
import { hearOfStay, isOver, stayIn } from '@/features/instantRooms/state/patientStay';
import { t } from '@/foundation/i18n';
import type { RouteName } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { openOnTop } from './openOnTop';

const IN_CALL: RouteName[] = ['Encounter', 'EncounterRejoin'];

/** What a doctor's room asks its patient, who may be on any screen meanwhile. */
export function useRoomQuestion(currentRoute?: RouteName) {
  const dispatch = useDispatch();
  const { question, stage } = useAppSelector(stayIn);
  const { join, leave } = useRoomExits(openOnTop, () => false);
  const close = () => dispatch(hearOfStay({ question: null }));

  const isInCall = IN_CALL.some((name) => name === currentRoute);
  const isAnswered = isInCall && question === 'joinEncounter';
  useEffect(() => {
    if (isAnswered) dispatch(hearOfStay({ question: null }));
  }, [dispatch, isAnswered]);

  if (!question || isInCall) return undefined;
  if (question === 'joinEncounter') {
    return {
      title: t('settingsScreen:success'),
      message: t('AppointmentDetails:joinEncounter'),
      onCancel: close,
      onConfirm() {
        close();
        join();
      },
    };
  }
  const left = t('AppointmentDetails:doctorLeft');
  return {
    title: t('AppointmentDetails:alert'),
    message: isOver(stage) ? `${left} ${t('AppointmentsScreen:feeReturned')}` : left,
    noCancelButton: true,
    onConfirm() {
      close();
      leave('Doctor Leave room');
    },
  };
}
