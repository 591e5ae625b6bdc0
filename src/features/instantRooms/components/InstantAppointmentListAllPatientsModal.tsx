import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { DialogTitle } from '@/components/DialogTitle';
import { FlatListPagination } from '@/components/FlatListPagination';
import { Loaded } from '@/components/Loaded';
import { NoDataFound } from '@/components/NoDataFound';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AccountId, InstantWaitingListEntry } from '@/records';
import type { Reading } from '@/store/useRead';
import { PatientListItem } from './PatientListItem';

interface InstantAppointmentListAllPatientsModalProps {
  patientList: Reading<InstantWaitingListEntry[]>;
  onHide: () => void;
  onDecline: (whom: AccountId | 'all') => void;
  /** The dialog that asks why a patient is declined. An iPhone shows it only inside the list's own dialog. */
  children?: ReactNode;
}

/** Everyone who waits in the doctor's room, in their order. */
export function InstantAppointmentListAllPatientsModal({
  patientList,
  onHide,
  onDecline,
  children,
}: InstantAppointmentListAllPatientsModalProps) {
  const title = t('DoctorInstantScreen:listOfPatients');
  return (
    <Dialog
      visible
      sheet
      scroll={false}
      label={title}
      onDismiss={onHide}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <DialogTitle title={title} onClose={onHide} />
      <Loaded
        read={patientList}
        empty={
          <NoDataFound
            noDataImage
            content={t('DoctorInstantScreen:noPatientsQueue')}
            onRefresh={patientList.reload}
          />
        }
      >
        {(patients) => (
          <>
            <FlatListPagination
              role="list"
              data={patients}
              keyExtractor={({ user_id }) => String(user_id)}
              refresh={patientList.reload}
              renderItem={({ item }) => (
                <PatientListItem item={item} onDecline={() => onDecline(item.user_id)} />
              )}
            />
            <Button red text={t('DoctorInstantScreen:declineAll')} onPress={() => onDecline('all')} />
          </>
        )}
      </Loaded>
      {children}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '92%', backgroundColor: COLORS.BODY },
  content: { flex: 1, gap: SIZES.BASE * 0.75 },
});
