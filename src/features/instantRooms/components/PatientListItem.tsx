import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { t } from '@/foundation/i18n';
import { card, SIZES } from '@/foundation/theme';
import type { InstantWaitingListEntry } from '@/records';

interface PatientListItemProps {
  item: InstantWaitingListEntry;
  onDecline: () => void;
}

/** A patient who waits in the doctor's room. */
export const PatientListItem = ({ item, onDecline }: PatientListItemProps) => (
  <View role="listitem" style={styles.card}>
    <View>
      <Text h5 left>
        {t('patientCard:patientName')}
      </Text>
      <Text h3 bold left ternary numberOfLines={2}>
        {item.patient_Name}
      </Text>
    </View>
    <View>
      <Text h5 left>
        {t('DoctorInstantScreen:problemDetails')}
      </Text>
      <TypedText text={item.problem_details ?? ''} />
    </View>
    <Button
      outline
      red
      text={t('AppointmentDetails:decline')}
      accessibilityLabel={`${t('AppointmentDetails:decline')}, ${item.patient_Name}`}
      onPress={onDecline}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75, marginBottom: SIZES.BASE },
});
