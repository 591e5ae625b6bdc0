import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { t } from '@/foundation/i18n';
import { COLORS, isTextLarge, SIZES } from '@/foundation/theme';
import type { AppointmentLabGroup, AppointmentPrescription } from '@/records';
import { cellsOf } from '../rules/reportWords';
import { labsOf, OTHER_DIAGNOSTICS } from '../state/labsOf';
import { hasWords } from '../state/recordHtml';
import { ReportBox, ReportSection, Sentence } from './reportParts';

/** The ordered labs by group. The section is left out when nothing is ordered. */
export function LabTable({ groups }: { groups: AppointmentLabGroup[] }) {
  if (groups.flatMap(labsOf).length === 0) return null;
  return (
    <ReportSection title="Requisition:labRequisition">
      {groups.map((group, row) => {
        const labs = labsOf(group);
        return (
          <ReportBox key={row} style={styles.row}>
            <View style={styles.group}>
              <TypedText text={group.name ?? ''} />
            </View>
            <View style={styles.labs}>
              {labs.map(({ name }, place) => (
                <TypedText key={place} text={name ?? ''} underline={group.name !== OTHER_DIAGNOSTICS} />
              ))}
              {labs.length === 0 && <Sentence text="AppointmentsScreen:otherDiagnostics" />}
            </View>
          </ReportBox>
        );
      })}
    </ReportSection>
  );
}

const COLUMNS = [
  'healthRecords:name',
  'healthRecords:mfrequency',
  'AppointmentWizardDetails:duration',
  'healthRecords:mRoute',
] as const;

interface PrescriptionTableProps {
  prescriptions: AppointmentPrescription[];
  /** The prescription that the doctor has written as free text. */
  text: string;
}

export const PrescriptionTable = ({ prescriptions, text }: PrescriptionTableProps) => (
  <ReportSection title="Appoinments:prescription">
    {(prescriptions.length > 0 || !hasWords(text)) && (
      <View style={styles.row}>
        {COLUMNS.map((column, place) => (
          <Text key={column} h5 center style={place === 0 ? styles.nameColumn : styles.column}>
            {t(column)}
          </Text>
        ))}
      </View>
    )}
    {prescriptions.map((prescription) => (
      <ReportBox key={prescription.id} style={styles.entry}>
        <View style={styles.row}>
          {cellsOf(prescription).map((cell, place) => (
            <View
              key={place}
              style={[styles.cell, place === 0 ? styles.nameColumn : [styles.column, styles.parted]]}
            >
              <TypedText h5 text={cell} style={styles.centred} />
            </View>
          ))}
        </View>
        <View style={styles.note}>
          <Text h5 left>
            {t('AppointmentDetails:furtherInstructions')}
          </Text>
          <TypedText text={prescription.note || t('AppointmentDetails:none')} />
        </View>
      </ReportBox>
    ))}
    {(prescriptions.length === 0 || hasWords(text)) && (
      <ReportBox>
        <HtmlText html={text} empty={<Sentence text="AppointmentDetails:noPrescription" />} />
      </ReportBox>
    )}
  </ReportSection>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: isTextLarge() ? 'wrap' : 'nowrap', padding: 0 },
  group: { width: '45%', padding: SIZES.BASE / 2 },
  labs: {
    flex: 1,
    gap: SIZES.BASE / 4,
    padding: SIZES.BASE / 2,
    borderStartWidth: 1,
    borderColor: COLORS.BLACK,
  },
  entry: { padding: 0 },
  // The column of names is a little wider than the others, or a small phone would break "Paracetamol" in two.
  nameColumn: { width: isTextLarge() ? '100%' : '28%' },
  column: { width: isTextLarge() ? '33.3%' : '24%' },
  cell: { justifyContent: 'center', paddingVertical: SIZES.BASE / 2, paddingHorizontal: 2 },
  parted: { borderStartWidth: 1, borderColor: COLORS.BLACK },
  centred: { textAlign: 'center' },
  note: { padding: SIZES.BASE / 2, borderTopWidth: 1, borderColor: COLORS.BLACK },
});
