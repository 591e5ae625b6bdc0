import { StyleSheet, View } from 'react-native';
import { CardFact } from '@/components/CardFact';
import { Text } from '@/components/Text';
import { doctorCardStyles } from '@/features/discovery/shared/doctorCardStyles';
import { DoctorCardTop } from '@/features/discovery/shared/DoctorCardTop';
import { OfferButton } from '@/features/discovery/shared/OfferButton';
import { primarySpeciality, secondarySpecialities } from '@/features/discovery/state/doctorRecord';
import { isRTL, t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { InstantDoctor } from '@/records';
import { usePrices } from '@/store/usePrices';
import { canBeJoined, hasAvailability } from '../rules/instantDoctors';

interface InstantDoctorCardProps {
  item: InstantDoctor;
  handleBookAppointment: (doctor: InstantDoctor) => void;
}

/** Arabic takes the plural from three to ten only. */
function patientsText(count: number) {
  const isPlural = isRTL ? count >= 3 && count <= 10 : count > 1;
  return `${count} ${t(isPlural ? 'patientCard:patients' : 'patientCard:patient')}`;
}

/** A doctor who can be seen now. */
export function InstantDoctorCard({ item, handleBookAppointment }: InstantDoctorCardProps) {
  const prices = usePrices();
  const { doctorDTO: doctor, fee, patientCount } = item;
  const price = fee === 0 ? t('doctorProfile:free') : prices.text(fee);

  return (
    <View role="listitem" style={doctorCardStyles.card}>
      <DoctorCardTop doctor={doctor} />
      <View style={doctorCardStyles.facts}>
        <CardFact
          label={t('appointmentFilter:doctorSpeciality')}
          value={primarySpeciality(doctor)?.specialityName ?? t('healthRecords:hNone')}
        />
        <CardFact
          label={t('doctorProfile:subSpecialty')}
          value={secondarySpecialities(doctor)[0]?.specialityName}
        />
        <CardFact label={t('professionalProfile:title')} value={doctor.title} />
      </View>
      <View style={doctorCardStyles.offer}>
        <Offer label={t('doctorCard:waitingList')} value={patientsText(patientCount ?? 0)} />
        {hasAvailability(item) && (
          <Offer label={t('BookAppointment:price')} value={price || t('healthRecords:hNone')} />
        )}
        <OfferButton
          label="doctorCard:join"
          doctor={doctor}
          disabled={!canBeJoined(item)}
          onPress={() => handleBookAppointment(item)}
        />
      </View>
    </View>
  );
}

const Offer = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Text h5 secondary left>
      {label}
    </Text>
    <Text h5 bold ternary left>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({ fact: { flex: 1, gap: SIZES.BASE / 4 } });
