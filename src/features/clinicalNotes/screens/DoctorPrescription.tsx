import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loaded } from '@/components/Loaded';
import { NoDataFound } from '@/components/NoDataFound';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import type { Reading } from '@/store/useRead';
import { CardsSkeleton } from '../components/CardsSkeleton';
import { DoctorPrescriptionCard, type PrescriptionActions } from '../components/DoctorPrescriptionCard';
import { TemplatesButton } from '../components/TemplatesButton';

interface DoctorPrescriptionProps {
  read: Reading<AppointmentDTO>;
  isDeleting: boolean;
  /** For the doctor alone. */
  actions?: PrescriptionActions & { onAdd: () => void };
}

export function DoctorPrescription({ read, isDeleting, actions }: DoctorPrescriptionProps) {
  // The list as it was before a change would be edited, or prescribed again, as if it were the newest.
  const data = isDeleting || read.outdated ? null : read.data;
  return (
    <GlobalWrapper scroll isRefresh onRefresh={read.reload} style={styles.page}>
      <Loaded read={{ ...read, data }} skeleton={<CardsSkeleton height={160} />}>
        {({ appointmentPrescriptionDTO: prescriptions }) => (
          <>
            {actions && (
              <View style={styles.stack}>
                <Button
                  secondary
                  main
                  text={t('AppointmentDetails:addPrescription')}
                  onPress={actions.onAdd}
                />
                <TemplatesButton label="AppointmentDetails:addTemplate" />
              </View>
            )}
            {prescriptions?.length ? (
              <View role="list" style={styles.stack}>
                {prescriptions.map((item) => (
                  <DoctorPrescriptionCard key={item.id} item={item} actions={actions} />
                ))}
              </View>
            ) : (
              <NoDataFound noRecordImage content={t('AppointmentDetails:noPrescription')} />
            )}
          </>
        )}
      </Loaded>
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingBottom: SIZES.BASE * 2 },
  stack: { gap: SIZES.BASE * 0.75 },
});
