import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/Button';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { bloodGroupText } from '@/foundation/format/bloodGroupText';
import { getAgeInYears } from '@/foundation/format/DateUtils';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO, AppointmentPatient } from '@/records';
import {
  fetchPatientDataForDoctorViewAction,
  resetFetchPatientDataForDoctorViewAction,
} from '@/store/actions';
import { patientNameOf } from '../shared/patientNameOf';
import { canDoctorJoinFromCard, hasRegisteredPatient, isForSomeoneElse } from '../shared/appointmentRules';
import { ExpandableCard } from './ExpandableCard';
import { Section } from './Section';
import { VisitRecord } from './VisitRecord';

interface DoctorAppointmentCardProps {
  item: AppointmentDTO;
  navigation: Navigation;
}

export const DoctorAppointmentCard = memo(function DoctorAppointmentCard({
  item,
  navigation,
}: DoctorAppointmentCardProps) {
  const dispatch = useDispatch();
  const { appointmentId, patient } = item;

  /** Always afresh: the patient may have added to them. */
  function openRecords() {
    dispatch(resetFetchPatientDataForDoctorViewAction());
    dispatch(fetchPatientDataForDoctorViewAction({ appointmentId }));
    navigation.navigate('Records', { appointmentId });
  }

  return (
    <ExpandableCard
      appointment={item}
      name={patientNameOf(item)}
      imageUrl={patient?.user?.imageUrl}
      joinable={canDoctorJoinFromCard(item)}
      onJoin={() => navigation.navigate('Encounter', { appointmentId })}
      onDetails={() => navigation.navigate('AppointmentDetails', { appointmentId })}
    >
      {patient && hasRegisteredPatient(item) && <PatientLine {...patient} />}
      {/* The age and the blood group above, and the records below, are then not those of the person who comes. */}
      {isForSomeoneElse(item) && (
        <Text h4 bold left ternary>
          {`${t('AppointmentsScreen:forSomeoneElse')}: ${fullName(item.patientMeta)}`}
        </Text>
      )}
      <Section title="AppointmentWizardDetails:problemDescription">
        <TypedText text={item.problemDetails ?? ''} />
      </Section>
      <Button outline primary text={t('appointmentCard:healthRecords')} onPress={openRecords} />
      <VisitRecord appointment={item} />
    </ExpandableCard>
  );
});

/** What the record lacks is left out: a doctor must not take a guess for a fact. */
function PatientLine({ gender, dateOfBirth, bloodGroup }: Partial<AppointmentPatient>) {
  const age = getAgeInYears(dateOfBirth);
  const isFemale = gender === 'F';
  return (
    <View style={styles.line}>
      {!!gender && (
        <Trait
          icon={isFemale ? 'female' : 'male'}
          text={t(isFemale ? 'RegReview:female' : 'RegReview:male')}
        />
      )}
      {age !== undefined && <Trait text={`${t('settingsScreen:age')} ${age}`} />}
      {!!bloodGroup && <Trait icon="drop" text={bloodGroupText(bloodGroup)} />}
    </View>
  );
}

const Trait = ({ icon, text }: { icon?: IconName; text: string }) => (
  <View style={styles.trait}>
    {icon && <Icon name={icon} size={18} color={COLORS.TEXT_PRIMARY} />}
    <Text h4 ternary>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SIZES.BASE },
  trait: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 4 },
});
