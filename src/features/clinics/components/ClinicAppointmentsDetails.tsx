/*
 * Lays out one clinic's profile as a scrolling column of cards. ClinicAppointmentsDetails takes
 * the hours, names and coordinates out of the record and hands the whole record to Identity for
 * the top card. The other blocks are drawn by Section, either directly or through Boxes, and a
 * block with nothing to show is left out with its title. No state is kept here, so what is shown
 * follows from the record and the app's language alone.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Button } from '@/components/Button';
import { CardFact } from '@/components/CardFact';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Header } from '@/components/Header';
import { Stars } from '@/components/Stars';
import { Text } from '@/components/Text';
import { isRTL, t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { card, COLORS, SIZES } from '@/foundation/theme';
import { PlaceMap } from '@/platform/map';
import type { Clinic } from '@/records';
import { openDays } from '../rules/workHours';
import { callClinic } from '../shared/callClinic';
import { clinicName } from '../shared/clinicTexts';

/**
 * Pairs a flag in the clinic's meta with the key of its label, in the order in which they are
 * shown. The literal types from "as const" let the flag index meta, so a plain string would not
 * do.
 */
const FACILITIES = [
  ['admission', 'AppointmentsScreen:admission'],
  ['emergency', 'BookAppointment:emergency'],
  ['ambulance', 'AppointmentsScreen:ambulance'],
  ['labs', 'Menu:labs'],
] as const;

/** A clinic's profile. It shows the record from the list, and reads nothing more. */
export function ClinicAppointmentsDetails({ data, onBack }: { data: Clinic; onBack: () => void }) {
  const navigation = useNavigation<Navigation>();
  const { meta, latitude, longitude } = data;
  // A clinic without meta or hours gives an empty list here, and the card for the hours appears
  // only if at least one day comes back.
  const days = openDays(meta?.workHours ?? []);
  // Entries and their names may be missing, so this list can hold undefined. Boxes sorts those
  // out.
  const specialities = data.clinicSpecialities?.map((each) => each?.specialityName) ?? [];
  const services = data.medicalService?.map((each) => each?.medicalServicesDTO?.name) ?? [];

  // The map needs both coordinates, and an empty or zero one leaves it out. The double negation
  // matters: React Native fails on a bare "" or 0 outside a Text, while it ignores false. Number()
  // is there because PlaceMap is given numbers, so "30.5" becomes 30.5.
  return (
    <>
      <Header back title={t('AppointmentsScreen:clinicProfile')} navigation={navigation} onPress={onBack} />
      <GlobalWrapper scroll style={styles.page}>
        <Identity clinic={data} />
        {days.length > 0 && (
          <Section title={t('AppointmentDetails:workHours')}>
            {days.map(({ day, hours }, place) => (
              <View key={place} style={styles.day}>
                <Text h4 secondary>
                  {day}
                </Text>
                <Text h4 bold>
                  {hours}
                </Text>
              </View>
            ))}
          </Section>
        )}
        <Boxes title={t('registerScreen:speciality')} names={specialities} />
        <Boxes title={`${t('Menu:labs')} ${t('Menu:and')} ${t('Menu:procedures')}`} names={services} />
        {!!latitude && !!longitude && (
          <Section title={t('AppointmentsScreen:location')}>
            <View style={styles.map}>
              <PlaceMap
                latitude={Number(latitude)}
                longitude={Number(longitude)}
                label={`${t('AppointmentsScreen:location')}, ${clinicName(data)}`}
              />
            </View>
          </Section>
        )}
      </GlobalWrapper>
    </>
  );
}

/**
 * The top card. Missing counts are shown as 0, but a facility gets a line only if its flag is set:
 * with labs true and emergency false, only labs is listed. The Arabic address is used when the app
 * runs from right to left and the clinic has one, otherwise the general address.
 */
function Identity({ clinic }: { clinic: Clinic }) {
  const { meta, clinicAddress: address } = clinic;
  // Without a phone number there is no call button, so callClinic is not reached with an empty
  // one.
  const phone = clinic.clinicDescription?.phone;
  return (
    <View style={[card, styles.identity]}>
      <View style={styles.row}>
        <View style={styles.share}>
          <Text h2 bold ternary left>
            {clinicName(clinic)}
          </Text>
          <Stars rating={5} size={14} />
        </View>
        <Avatar icon="clinic" uri={clinic.image} size={89} />
      </View>
      <View style={styles.row}>
        {!!phone && (
          <Button
            primary
            text={t('AppointmentDetails:CallNow')}
            onPress={() => callClinic(phone)}
            style={styles.share}
          />
        )}
        <Button primary outline disabled text={t('Menu:share')} style={styles.share} />
      </View>
      <View style={styles.facts}>
        <CardFact
          label={`# ${t('registerScreen:speciality')}`}
          value={clinic.clinicSpecialities?.length ?? 0}
        />
        <CardFact label={`# ${t('registerScreen:userDoctors')}`} value={clinic.numberOfDoctors ?? 0} />
        {FACILITIES.filter(([flag]) => meta?.[flag]).map(([flag, label]) => (
          <CardFact key={flag} label={t(label)} value={t('AppointmentsScreen:available')} />
        ))}
        <CardFact
          label={t('AppointmentsScreen:address')}
          value={(isRTL && address?.fullAddressAr) || address?.fullAddress}
        />
      </View>
    </View>
  );
}

/**
 * A titled card. It and the styles are constants defined below the components that use them, which
 * works because they are read only while drawing, after the module has loaded.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[card, styles.section]}>
    <Text h3 bold ternary left role="heading">
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Drops empty names before counting, so a list like [null, ""] gives no card instead of a title
 * above nothing. The place serves as key, since two entries may have the same name.
 */
function Boxes({ title, names }: { title: string; names: (string | null | undefined)[] }) {
  const named = names.filter(Boolean);
  if (named.length === 0) return null;
  return (
    <Section title={title}>
      <View style={styles.boxes}>
        {named.map((name, place) => (
          <View key={place} style={styles.box}>
            <Text h4 center numberOfLines={2}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Section>
  );
}

/**
 * Two boxes of 48.5% fill 97% of a row, and the remaining 3% becomes the gap between them. A
 * horizontal gap on top of that could push the second box to the next row, which is why only
 * rowGap is set. The hidden overflow cuts the map to the rounded corners. The share style serves
 * the name column as well as the buttons, so a change to it affects both.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingTop: 0, paddingBottom: SIZES.BASE * 2 },
  identity: { gap: SIZES.BASE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
  share: { flex: 1, gap: SIZES.BASE / 4 },
  facts: { gap: SIZES.BASE / 4 },
  section: { gap: SIZES.BASE / 2 },
  day: { flexDirection: 'row', justifyContent: 'space-between', gap: SIZES.BASE },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SIZES.BASE / 2 },
  box: {
    width: '48.5%',
    justifyContent: 'center',
    padding: SIZES.BASE / 2,
    borderRadius: SIZES.CARD_ROUNDED,
    backgroundColor: COLORS.GREY_LIGHT,
  },
  map: { borderRadius: SIZES.CARD_ROUNDED, overflow: 'hidden' },
});
