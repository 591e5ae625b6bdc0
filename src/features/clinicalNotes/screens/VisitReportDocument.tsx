/*
 * Lays out the visit report as one sheet, made to be turned into a picture. Everything comes from
 * a single appointment: bands of facts about the doctor, the patient and the visit, then the
 * diagnosis, labs, prescriptions and follow-up instructions, and last the provider and the support
 * phone. The caller passes a `ref` to the outer view, through which the sheet is captured. Nothing
 * here loads or waits, so the appointment must be complete and current before it is handed in.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText';
import { Illustration } from '@/components/Illustration';
import { Text } from '@/components/Text';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { convertToLocalOnlyDate } from '@/foundation/format/dates';
import { fullName } from '@/foundation/format/fullName';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import { FactBand, ReportBox, ReportSection, Sentence } from '../components/reportParts';
import { LabTable, PrescriptionTable } from '../components/reportTables';
import { personOf } from '../rules/reportWords';
import { recordTextOf } from '../state/recordTextOf';
import type { RecordEditorType } from '../state/textRecords';

interface VisitReportDocumentProps {
  /**
   * Taken as an ordinary prop and put on the outermost view, so the picture includes the sheet's
   * own padding and background.
   */
  ref: Ref<View>;
  appointment: AppointmentDTO;
}

/**
 * Also used by the screen to name the picture, where the doctor may still be undefined while the
 * appointment loads.
 */
export const prescriberOf = (doctor: AppointmentDTO['doctor']) =>
  `${t('appointmentCard:dr')} ${fullName(doctor)}`;

/** The visit report as it is shared and saved: the picture holds this view and nothing else. */
export function VisitReportDocument({ ref, appointment }: VisitReportDocumentProps) {
  const { appointmentId, doctor, startTime } = appointment;
  // The patient's details come from the appointment by way of `personOf`, so they are worked out
  // once for both bands that use them.
  const person = personOf(appointment);
  // Builds a titled box for one of the doctor's texts. `type` picks the text, and `whenEmpty` is
  // the sentence shown in its place, so that a reader of the report can tell that nothing was
  // written from a part that is lost.
  const written = (title: TranslationKey, type: RecordEditorType, whenEmpty: TranslationKey) => (
    <ReportSection title={title}>
      <ReportBox>
        <HtmlText html={recordTextOf(appointment, type)} empty={<Sentence text={whenEmpty} />} />
      </ReportBox>
    </ReportSection>
  );

  // `collapsable={false}` matters on Android: React Native may otherwise leave a view that only
  // does layout out of the native tree, and then there would be nothing for `ref` to capture. The
  // email band is left out altogether when there is no email, while a missing speciality leaves
  // its label with an empty value. Of several specialities only the first is printed.
  return (
    <View ref={ref} collapsable={false} style={styles.paper}>
      <FactBand
        facts={[
          ['AppointmentDetails:prescribedBy', prescriberOf(doctor)],
          ['healthRecords:appId', String(appointmentId)],
        ]}
      />
      <View style={styles.title}>
        <Illustration name="logo" width={48} height={48} />
        <Text h1 bold ternary role="heading">
          {t('AppointmentDetails:visitReport')}
        </Text>
      </View>
      <FactBand
        facts={[
          ['patientCard:patientName', person.name],
          ['registerDetails:dateOfBirth', person.dateOfBirth],
          ['doctorFilter:gender', person.gender],
        ]}
      />
      <FactBand
        facts={[
          ['AppointmentDetails:appointmentID', String(appointmentId)],
          ['AppointmentDetails:visitDate', convertToLocalOnlyDate(startTime ?? '')],
          ['AppointmentDetails:bloodType', person.bloodGroup],
        ]}
      />
      {written('AppointmentDetails:provisionalDiagnosis', 'diagnosis', 'AppointmentsScreen:noDiagnosis')}
      <LabTable groups={appointment.appointmentLabDTOs ?? []} />
      <PrescriptionTable
        prescriptions={appointment.appointmentPrescriptionDTO ?? []}
        text={recordTextOf(appointment, 'prescription')}
      />
      {written(
        'Appoinments:followUpInstructions',
        'followUpInstructions',
        'AppointmentDetails:noFollowUpInstructions',
      )}
      <View style={styles.rule} />
      <FactBand
        facts={[
          ['AppointmentDetails:providersName', fullName(doctor)],
          ['AppointmentDetails:providersSpeciality', doctor?.specialities?.[0]?.specialityName ?? ''],
        ]}
      />
      {!!doctor?.email && <FactBand facts={[['AppointmentDetails:providersEmail', doctor.email]]} />}
      <View>
        <Text h5 left>
          {t('AppointmentDetails:visitReportFooterText')}
        </Text>
        <Text h4 bold left ternary style={styles.phone}>
          {ServiceConfig.SUPPORT_PHONE}
        </Text>
      </View>
    </View>
  );
}

/**
 * `paper` has its own white background, because the page behind it is not part of the picture.
 * `phone` is fixed to left-to-right, so that the number keeps its order in a right-to-left
 * language.
 */
const styles = StyleSheet.create({
  paper: { gap: SIZES.BASE * 0.75, padding: SIZES.BASE / 2, backgroundColor: COLORS.WHITE },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZES.BASE / 2 },
  rule: { height: 1, backgroundColor: COLORS.BLACK },
  phone: { writingDirection: 'ltr' },
});
