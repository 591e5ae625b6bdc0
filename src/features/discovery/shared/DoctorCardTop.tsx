/*
 * Draws the picture, flag, name, standing and country of a doctor in one row, with room for the
 * caller's `children` at the end. The same content is wrapped either in a button or in a plain
 * view, depending on `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { fullName } from '@/foundation/format/fullName';
import { useCountries } from '@/foundation/location/countries';
import { COLORS, SIZES } from '@/foundation/theme';
import type { DoctorDTO } from '@/records';
import { DoctorStanding } from '../components/DoctorStanding';

interface DoctorCardTopProps {
  doctor: DoctorDTO;
  /** Opens the doctor's page. */
  onPress?: () => void;
  /** At the end of the row. */
  children?: ReactNode;
}

/** Who a doctor is, at the head of a card. */
export function DoctorCardTop({ doctor, onPress, children }: DoctorCardTopProps) {
  const name = fullName(doctor);
  // Undefined while the countries load or if the code is not among them. The flag is then left
  // out, and the country line holds a blank.
  const country = useCountries().find(({ code }) => code === doctor.countryLocated);
  // The picture and flag are hidden from screen readers, as the name and country follow in text.
  // `children` are part of this content, so with `onPress` they lie inside the touchable row.
  const who = (
    <>
      <View aria-hidden style={styles.picture}>
        <Avatar name={name} uri={doctor.user?.imageUrl} />
        {country && (
          <Text allowFontScaling={false} style={styles.flag}>
            {country.flag}
          </Text>
        )}
      </View>
      <View style={styles.who}>
        <Text h3 bold ternary left numberOfLines={2}>
          {name}
        </Text>
        <DoctorStanding doctor={doctor} />
        {!!doctor.countryLocated && (
          // A blank keeps the line's room until the countries' names have loaded.
          <Text h5 left>
            {country?.name ?? '\u00a0'}
          </Text>
        )}
      </View>
      {children}
    </>
  );
  // Without `onPress` the row must not have the button role, or a screen reader would announce an
  // action that does nothing.
  if (!onPress) return <View style={styles.top}>{who}</View>;
  return (
    <Touchable role="button" onPress={onPress} style={styles.top}>
      {who}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  picture: { alignSelf: 'flex-start' },
  flag: {
    position: 'absolute',
    bottom: -4,
    end: -8,
    paddingTop: 0,
    paddingHorizontal: 2,
    borderRadius: 3,
    fontSize: 14,
    lineHeight: 16,
    backgroundColor: COLORS.WHITE,
  },
  who: { flex: 1, gap: 2 },
});
