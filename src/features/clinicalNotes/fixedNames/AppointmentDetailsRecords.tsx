import { StyleSheet, View } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { NoDataFound } from '@/components/NoDataFound';
import { Text } from '@/components/Text';
import { hasVisitHistory } from '@/features/appointments/shared/appointmentRules';
import { useAtTime } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { AppointmentDTO, AppointmentId } from '@/records';
import { AppointmentRecordEditor } from './AppointmentRecordEditor';
import { recordTextOf } from '../state/recordTextOf';

interface AppointmentDetailsRecordsProps {
  appointmentId: AppointmentId;
  appointmentData?: AppointmentDTO | null;
  isLoading?: boolean;
  error?: boolean;
}

const SECTIONS = [
  ['diagnosis', 'AppointmentDetails:diagnosis'],
  ['followUpInstructions', 'AppointmentDetails:follow_up_instructions'],
  ['prescription', 'AppointmentDetails:prescription'],
  ['doctorNotes', 'AppointmentDetails:doctorNotes'],
] as const;

/** An editor for each text that the doctor writes about a visit. */
export function AppointmentDetailsRecords(props: AppointmentDetailsRecordsProps) {
  const { appointmentId, appointmentData: appointment, isLoading, error } = props;
  const hasHistory = useAtTime((now) => !!appointment && hasVisitHistory(appointment, now));
  if (isLoading) return <LoadingAnimation />;
  if (error || appointment?.appointmentId !== appointmentId) return <NoDataFound />;
  if (!hasHistory) return <NoDataFound content={t('AppointmentDetails:noRecords')} />;
  return (
    <GlobalWrapper scroll style={styles.page}>
      <Text h1 bold center ternary role="heading">
        {t('AppointmentDetails:visitHistory')}
      </Text>
      {SECTIONS.map(([type, title]) => (
        <View key={type} style={styles.section}>
          <Text h3 bold left ternary role="heading">
            {t(title)}
          </Text>
          <AppointmentRecordEditor
            {...{ type, appointmentId }}
            intialHtml={recordTextOf(appointment, type)}
          />
        </View>
      ))}
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({ page: { gap: SIZES.BASE * 1.5 }, section: { gap: SIZES.BASE / 2 } });
