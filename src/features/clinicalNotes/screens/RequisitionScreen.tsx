import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Error } from '@/components/Error';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Header } from '@/components/Header';
import { useLeavePage } from '@/components/useLeavePage';
import { useAppointment } from '@/features/appointments/shared/useAppointment';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { useRead } from '@/store/useRead';
import { CardsSkeleton } from '../components/CardsSkeleton';
import { labCatalogue } from '../state/labs';
import { Requisition } from './Requisition';

export function RequisitionScreen({ navigation, route }: ScreenProps<'Requisition'>) {
  const { appointmentId } = route.params;
  const read = useAppointment(appointmentId);
  const catalogue = useRead(labCatalogue, (state) => state.GetLabDataReducer, undefined);
  const [categoryId, setCategoryId] = useState<number>();

  const leave = useLeavePage();
  const stepBack = () => setCategoryId(undefined);

  return (
    <>
      <Header
        back
        title={t('encounterScr:Requisition')}
        navigation={navigation}
        onPress={categoryId === undefined ? undefined : stepBack}
      />
      {read.data ? (
        <Requisition
          key={appointmentId}
          appointment={read.data}
          order={read}
          onSent={leave}
          {...{ catalogue, categoryId, setCategoryId }}
        />
      ) : (
        <GlobalWrapper scroll style={styles.waiting}>
          {read.failed ? <Error onRefresh={read.reload} /> : <CardsSkeleton height={24} />}
        </GlobalWrapper>
      )}
    </>
  );
}

// This page draws its own header, which brings the room above.
const styles = StyleSheet.create({ waiting: { paddingTop: 0 } });
