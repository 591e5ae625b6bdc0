/*
 * Hosts the requisition: it reads the appointment and the lab catalogue, and makes going back a
 * matter of steps. With a category open, back closes that category; with none open, back leaves
 * the page. Once the requisition is sent, the page is left.
 */
import { useState } from 'react';
import { Header } from '@/components/Header';
import { useLeavePage } from '@/components/useLeavePage';
import { useStepsOnBack } from '@/components/useStepsOnBack';
import { useAppointment } from '@/features/appointments/shared/useAppointment';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { useRead } from '@/store/useRead';
import { labCatalogue } from '../state/labs';
import { Requisition } from './Requisition';

export function RequisitionScreen({ navigation, route }: ScreenProps<'Requisition'>) {
  const { appointmentId } = route.params;
  const order = useAppointment(appointmentId);
  const catalogue = useRead(labCatalogue, (state) => state.GetLabDataReducer, undefined);
  // Kept here and not in `Requisition`, because the header and the back handling need it too.
  const [categoryId, setCategoryId] = useState<number>();

  const leave = useLeavePage();
  // Compared with undefined, so that a category with the id 0 would count as open. The header and
  // `useStepsOnBack` share this one function and cannot disagree.
  const stepBack = categoryId === undefined ? undefined : () => setCategoryId(undefined);
  useStepsOnBack({ stepBack });

  return (
    <>
      <Header back title={t('encounterScr:Requisition')} navigation={navigation} onPress={stepBack} />
      <Requisition
        key={appointmentId}
        onSent={leave}
        {...{ appointmentId, order, catalogue, categoryId, setCategoryId }}
      />
    </>
  );
}
