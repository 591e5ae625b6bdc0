/*
 * Draws one doctor in a list, with name, specialities, title and one action. The record is read
 * through the doctorRecord helpers, and the clock decides which online slot can still be booked.
 * That slot drives the offer: its time and price are shown and Book is enabled, or a
 * no-availability text is shown and Book is disabled. In referral mode a Refer or Remove button
 * takes the place of the whole offer. The card keeps no state of its own and reports presses with
 * the whole doctor record.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { CardFact } from '@/components/CardFact';
import { ModeIcons } from '@/components/ModeIcons';
import { Text } from '@/components/Text';
import { useNow } from '@/foundation/clock';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { isTextLarge, SIZES } from '@/foundation/theme';
import type { AvailabilitySlot, DoctorDTO } from '@/records';
import { usePrices } from '@/store/usePrices';
import { doctorCardStyles } from '../shared/doctorCardStyles';
import { DoctorCardTop } from '../shared/DoctorCardTop';
import { NearestAvailability } from '../shared/NearestAvailability';
import { OfferButton } from '../shared/OfferButton';
import {
  consultsForFree,
  isBookable,
  onlineSlots,
  primarySpeciality,
  secondarySpecialities,
} from '../state/doctorRecord';

interface DoctorCardProps {
  item: DoctorDTO;
  navigation: Navigation;
  handleBookAppointment: (doctor: DoctorDTO) => void;
  /** Book was pressed and waits for the patient's profile, or the referral is being sent. */
  busy?: boolean;
  /** A doctor is choosing colleagues: Refer or Remove is shown in place of the offer. */
  isRefer?: boolean;
  /** This doctor is among the chosen colleagues. */
  selected?: boolean;
  /**
   * Both referral callbacks are optional: if the one needed is missing, the press does nothing.
   */
  handleAddRefer?: (doctor: DoctorDTO) => void;
  handleRemoveRefer?: (doctor: DoctorDTO) => void;
}

/** Keep its callbacks the same between renders: a long list relies on the card not being drawn again. */
export const DoctorCard = memo(function DoctorCard({
  item,
  navigation,
  handleBookAppointment,
  busy,
  isRefer,
  selected,
  handleAddRefer,
  handleRemoveRefer,
}: DoctorCardProps) {
  const name = fullName(item);
  // The video and chat icons depend on this list having entries, not on one being bookable, so
  // they can appear beside the no-availability text.
  const slots = onlineSlots(item);
  const now = useNow();
  // Takes the first bookable slot in list order, so it is the nearest only as long as onlineSlots
  // gives the slots in order of time.
  const nearest = slots.find((slot) => isBookable(slot, now));
  // Also put before the doctor's name in the button's accessibility label, so that a screen reader
  // can tell equal buttons on different cards apart.
  const referText = t(selected ? 'AppointmentDetails:remove' : 'AppointmentDetails:refer');

  return (
    <View role="listitem" style={doctorCardStyles.card}>
      <DoctorCardTop
        doctor={item}
        onPress={() => navigation.navigate('ViewDoctorProfile', { profile: item })}
      >
        {slots.length > 0 && <ModeIcons modes={['video', 'chat']} />}
      </DoctorCardTop>

      <View style={doctorCardStyles.facts}>
        <CardFact
          label={t('appointmentFilter:doctorSpeciality')}
          value={primarySpeciality(item)?.specialityName}
        />
        <CardFact
          label={t('doctorProfile:subSpecialty')}
          value={secondarySpecialities(item)[0]?.specialityName}
        />
        <CardFact label={t('professionalProfile:title')} value={item.title} />
      </View>

      {isRefer ? (
        <Button
          small
          width="100%"
          primary={!selected}
          red={selected}
          text={referText}
          accessibilityLabel={`${referText}, ${name}`}
          disabled={busy}
          onPress={() => (selected ? handleRemoveRefer : handleAddRefer)?.(item)}
        />
      ) : (
        <View style={doctorCardStyles.offer}>
          {nearest ? (
            <NearestSlot slot={nearest} free={consultsForFree(item)} />
          ) : (
            <Text h5 bold ternary left style={styles.when}>
              {t('DoctorsListing:noAvailability')}
            </Text>
          )}
          <OfferButton
            label="Screen:book"
            doctor={item}
            busy={busy}
            disabled={!nearest}
            onPress={() => handleBookAppointment(item)}
          />
        </View>
      )}
    </View>
  );
});

/**
 * Mounted only when there is a bookable slot and no referral, so the other cards do not run
 * usePrices.
 */
function NearestSlot({ slot, free }: { slot: AvailabilitySlot; free: boolean }) {
  const prices = usePrices();
  // The replacement below changes only the first word that has a space on both sides: "12 New
  // Dollars" may break after 12 but not after New, while "12 USD" has no second space and stays as
  // it is.
  const price = free ? t('doctorProfile:free') : prices.text(slot.fee);
  return (
    <View style={styles.slot}>
      <NearestAvailability start={slot.startTime} style={styles.when} />
      <View style={styles.price}>
        <Text h5 secondary left>
          {t('BookAppointment:price')}
        </Text>
        <Text h5 bold ternary left>
          {/* The line may break between a sum and its currency, but not within a currency of two words. */}
          {price.replace(/( \S+) /, '$1\u00a0')}
        </Text>
      </View>
    </View>
  );
}

/**
 * isTextLarge is read once, when this module loads. Normally the time and the price stand side by
 * side and share the width 2 to 1; with large text they are stacked, and flex is dropped so that
 * each takes the height of its content.
 */
const styles = StyleSheet.create({
  slot: { flex: 1, flexDirection: isTextLarge() ? 'column' : 'row', gap: SIZES.BASE / 2 },
  when: { flex: isTextLarge() ? undefined : 2 },
  price: { flex: isTextLarge() ? undefined : 1 },
});
