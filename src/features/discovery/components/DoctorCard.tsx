import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Button } from '@/components/Button';
import { ModeIcons } from '@/components/ModeIcons';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { convertToLocal, convertToLocalAr } from '@/foundation/format/DateUtils';
import { fullName } from '@/foundation/format/fullName';
import { getPriceText } from '@/foundation/format/PriceUtils';
import { isRTL, t } from '@/foundation/i18n';
import { useCountries } from '@/foundation/location/countries';
import type { Navigation } from '@/foundation/routes';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { AvailabilitySlot, DoctorDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import {
  consultsForFree,
  isBookable,
  onlineSlots,
  primarySpeciality,
  secondarySpecialities,
} from '../state/doctorRecord';
import { DoctorStanding } from './DoctorStanding';

interface DoctorCardProps {
  item: DoctorDTO;
  navigation: Navigation;
  handleBookAppointment: (doctor: DoctorDTO) => void;
  /** Book was pressed and is waiting for something, or the referral is being sent. */
  busy?: boolean;
  /** A doctor is choosing colleagues: Refer or Remove stands in place of the offer. */
  isRefer?: boolean;
  /** Among those chosen. */
  selected?: boolean;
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
  const country = useCountries().find(({ code }) => code === item.countryLocated);
  const slots = onlineSlots(item);
  const nearest = slots.find(isBookable);
  const referText = t(selected ? 'AppointmentDetails:remove' : 'AppointmentDetails:refer');

  return (
    <View role="listitem" style={styles.card}>
      <Touchable
        role="button"
        onPress={() => navigation.navigate('ViewDoctorProfile', { profile: item })}
        style={styles.top}
      >
        <View aria-hidden style={styles.picture}>
          <Avatar name={name} uri={item.user?.imageUrl} />
          <Text allowFontScaling={false} style={styles.flag}>
            {country?.flag}
          </Text>
        </View>
        <View style={styles.who}>
          <Text h3 bold ternary left numberOfLines={2}>
            {name}
          </Text>
          <DoctorStanding doctor={item} />
          {!!item.countryLocated && (
            // A blank keeps the line's room until the names have loaded.
            <Text h5 left>
              {country?.name ?? '\u00a0'}
            </Text>
          )}
        </View>
        {slots.length > 0 && <ModeIcons modes={['video', 'chat']} />}
      </Touchable>

      <View style={styles.facts}>
        <Fact
          label={t('appointmentFilter:doctorSpeciality')}
          value={primarySpeciality(item)?.specialityName}
        />
        <Fact
          label={t('doctorProfile:subSpecialty')}
          value={secondarySpecialities(item)[0]?.specialityName}
        />
        <Fact label={t('professionalProfile:title')} value={item.title} />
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
        <View style={styles.offer}>
          {nearest ? (
            <NearestSlot slot={nearest} free={consultsForFree(item)} />
          ) : (
            <Text h5 bold ternary left style={styles.when}>
              {t('DoctorsListing:noAvailability')}
            </Text>
          )}
          <Button
            primary
            width="35%"
            text={t('Screen:book')}
            accessibilityLabel={`${t('Screen:book')}, ${name}`}
            loading={busy}
            disabled={!nearest || busy}
            onPress={() => handleBookAppointment(item)}
          />
        </View>
      )}
    </View>
  );
});

function Fact({ label, value }: { label: string; value?: string | null }) {
  if (!value) return null;
  return (
    <Text h4 secondary left>
      {label}:{' '}
      <Text h4 bold>
        {value}
      </Text>
    </Text>
  );
}

function NearestSlot({ slot, free }: { slot: AvailabilitySlot; free: boolean }) {
  // As a selector, so that the price follows the country and the rate when they arrive.
  const price = useAppSelector(() => (free ? t('doctorProfile:free') : getPriceText(slot.fee)));
  const start = (isRTL ? convertToLocalAr : convertToLocal)(slot.startTime);
  return (
    <View style={styles.slot}>
      <View style={styles.when}>
        <Text h5 secondary left>
          {t('BookAppointment:nearestAvailability')}
        </Text>
        <Text h5 bold ternary left>
          {/* The time of day is never parted from its "am". */}
          {start.replace(/ (\S+)$/, '\u00a0$1')}
        </Text>
      </View>
      <View style={styles.price}>
        <Text h5 secondary left>
          {t('BookAppointment:price')}
        </Text>
        <Text h5 bold ternary left>
          {/* The sum may part from its currency, but a currency of two words stays whole. */}
          {price.replace(/( \S+) /, '$1\u00a0')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75, marginBottom: SIZES.BASE },
  top: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  picture: { alignSelf: 'flex-start' },
  flag: { position: 'absolute', bottom: -4, end: -8, fontSize: 18, lineHeight: 22, paddingTop: 0 },
  who: { flex: 1, gap: 2 },
  facts: { gap: 2 },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 2,
    paddingTop: SIZES.BASE * 0.75,
    borderTopWidth: 1,
    borderTopColor: COLORS.GREY_LIGHT,
  },
  slot: { flex: 1, flexDirection: 'row', gap: SIZES.BASE / 2 },
  when: { flex: 2 },
  price: { flex: 1 },
});
