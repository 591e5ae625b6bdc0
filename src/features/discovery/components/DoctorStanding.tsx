/*
 * Puts a doctor's stars beside the text that standingText makes from the same record. The stars
 * take their value from shownRating.
 */
import { StyleSheet, View } from 'react-native';
import { Stars } from '@/components/Stars';
import { Text } from '@/components/Text';
import { SIZES } from '@/foundation/theme';
import type { DoctorDTO } from '@/records';
import { standingText } from '../rules/doctorTexts';
import { shownRating } from '../state/doctorRecord';

/** The line under a doctor's name. */
export function DoctorStanding({ doctor }: { doctor: DoctorDTO }) {
  return (
    <View style={styles.row}>
      <Stars rating={shownRating(doctor)} size={15} />
      <Text h5>{standingText(doctor)}</Text>
    </View>
  );
}

/**
 * The text moves under the stars when both do not fit on one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZES.BASE / 2 },
});
