/*
 * Shows one doctor with the clinics that have a free slot, and offers a booking. The free clinics
 * follow from the doctor, the chosen clinic and city, and the current time; the nearest offer
 * among them then decides the line on availability and whether booking is enabled. With a chosen
 * clinic the facts give its price, name and location, otherwise a table has a row for each free
 * clinic. A booking is left to the parent, while the profile and the online listing are opened
 * here through the navigation.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardFact } from '@/components/CardFact';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { doctorCardStyles } from '@/features/discovery/shared/doctorCardStyles';
import { DoctorCardTop } from '@/features/discovery/shared/DoctorCardTop';
import { NearestAvailability } from '@/features/discovery/shared/NearestAvailability';
import { OfferButton } from '@/features/discovery/shared/OfferButton';
import { onlineSlots, primarySpeciality } from '@/features/discovery/state/doctorRecord';
import { useNow } from '@/foundation/clock';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import type { ClinicAvailability, DoctorDTO } from '@/records';
import { usePrices } from '@/store/usePrices';
import { nearestOffer, startingPrice } from '../rules/clinicOffers';
import { cityName, clinicName, entryName } from '../shared/clinicTexts';
import { addressOf, freeClinics, type Whereabouts } from '../state/freeClinics';

/**
 * Whereabouts adds the clinic and the city that narrow down which clinics count.
 */
interface DoctorClinicCardProps extends Whereabouts {
  item: DoctorDTO;
  navigation: Navigation;
  /**
   * The card is memoized and compares its props by identity, so a function made anew by the parent
   * makes the card render again.
   */
  handleBookAppointment: (doctor: DoctorDTO) => void;
}

/** With a `clinicId` the card is about that clinic alone, else about all where the doctor has a free slot. */
export const DoctorClinicCard = memo(function DoctorClinicCard(props: DoctorClinicCardProps) {
  const prices = usePrices();
  const { item, navigation, clinicId, city } = props;
  const name = fullName(item);
  // Nothing is kept between renders: the list is worked out again with the time that the clock
  // hook gives, and all that follows is derived from it.
  const clinics = freeClinics(item, { clinicId, city }, useNow());
  // If there is no offer, booking is disabled and a plain heading takes the place of the start
  // time and the clinic.
  const nearest = nearestOffer(clinics);
  // Takes the starting price from the clinic and the doctor together. The single price and the
  // rows of the table both use it, so one clinic shows the same price text in either form.
  const priceAt = (clinic: ClinicAvailability) => prices.text(startingPrice(clinic, item));

  // The conditions below are turned into real booleans, by a double negation or a comparison with
  // 0. A bare 0 or an empty text would be rendered as a child of a View, and React Native fails on
  // text outside a Text.
  return (
    <View role="listitem" style={doctorCardStyles.card}>
      <DoctorCardTop
        doctor={item}
        onPress={() => navigation.navigate('ViewDoctorProfile', { profile: item, clinic: true })}
      />
      <View style={doctorCardStyles.facts}>
        <CardFact
          label={t('appointmentFilter:doctorSpeciality')}
          value={primarySpeciality(item)?.specialityName}
        />
        <CardFact label={t('professionalProfile:title')} value={item.title} />
        {!!clinicId && (
          <>
            <CardFact label={t('BookAppointment:price')} value={nearest && priceAt(nearest.clinic)} />
            <CardFact label={t('AppointmentDetails:clinic')} value={item.clinic && clinicName(item.clinic)} />
            <CardFact label={t('AppointmentsScreen:location')} value={cityName(item.clinic?.clinicAddress)} />
          </>
        )}
      </View>
      {!clinicId && clinics.length > 0 && (
        <View style={styles.table}>
          <Row
            cells={[
              t('Calendar:clinic'),
              t('AppointmentsScreen:location'),
              `${t('doctorFilter:price')} ${t('AppointmentsScreen:startFrom')}`,
            ]}
            isHead
          />
          {clinics.map((clinic) => (
            <Row
              key={clinic.clinicId}
              cells={[entryName(clinic), cityName(addressOf(clinic)), priceAt(clinic)]}
            />
          ))}
        </View>
      )}
      {onlineSlots(item).length > 0 && (
        <Touchable
          role="button"
          aria-label={`${t('BookAppointment:availableOnline')}, ${name}`}
          onPress={() => navigation.navigate('DoctorsListing', { searchByDoctorName: name })}
          style={styles.online}
        >
          <Icon name="stethoscope" size={20} color={COLORS.PRIMARY} />
          <Text h4 underline>
            {t('BookAppointment:availableOnline')}
          </Text>
        </Touchable>
      )}
      <View style={doctorCardStyles.offer}>
        {nearest ? (
          <NearestAvailability
            start={nearest.startTime}
            place={clinicId ? null : entryName(nearest.clinic)}
            style={styles.when}
          />
        ) : (
          <Text h5 bold ternary left style={styles.when}>
            {t('Availabilities:availabilities')}
          </Text>
        )}
        <OfferButton
          label="Screen:book"
          doctor={item}
          disabled={!nearest}
          onPress={() => props.handleBookAppointment(item)}
        />
      </View>
    </View>
  );
});

/**
 * Shares of the width by column, in the order of the cells: of 11 parts the clinic gets 4, the
 * location 3 and the price 4. The head and the other rows use the same shares, which keeps the
 * columns aligned. A further column needs a share here too.
 */
const COLUMN_SHARES = [4, 3, 4];

/**
 * The cells of a row keep their order, so their position can serve as the key.
 */
const Row = ({ cells, isHead }: { cells: string[]; isHead?: boolean }) => (
  <View style={styles.row}>
    {cells.map((cell, column) => (
      <Text
        key={column}
        h5
        left
        secondary={isHead}
        bold={!isHead}
        numberOfLines={3}
        style={{ flex: COLUMN_SHARES[column] }}
      >
        {cell}
      </Text>
    ))}
  </View>
);

/**
 * The online link is as high as a touch target needs, and its negative margins take back half a
 * BASE above and below, so the extra height does not widen the card as much.
 */
const styles = StyleSheet.create({
  table: { gap: SIZES.BASE / 4 },
  row: { flexDirection: 'row', gap: SIZES.BASE / 2 },
  online: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SIZES.BASE / 2,
    minHeight: SIZES.TOUCH_TARGET,
    marginVertical: -SIZES.BASE / 2,
  },
  when: { flex: 1 },
});
