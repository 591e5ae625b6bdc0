import { use, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LeadToFieldContext } from '@/components/ScrollArea/LeadToFieldContext';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { AppointmentPrescription } from '@/records';
import { DoctorPrescriptionCard } from './DoctorPrescriptionCard';

/** Shows a prescription that was changed elsewhere, above the form that would replace it, and scrolls it into view. */
export function PrescribedMeanwhile({ item }: { item: AppointmentPrescription }) {
  const box = useRef<View>(null);
  const leadTo = use(LeadToFieldContext);
  useEffect(() => {
    if (box.current) leadTo(box.current);
  }, [item, leadTo]);
  return (
    <View ref={box} role="list" style={styles.box}>
      <Text h4 left ternary>
        {t('AppointmentDetails:prescribedMeanwhile')}
      </Text>
      <DoctorPrescriptionCard item={item} wholeNote />
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: SIZES.BASE / 2, marginBottom: SIZES.BASE } });
