/*
 * Shows a speciality as a card that opens and closes. The header with icon, name and doctor count
 * is always visible, and pressing it flips a local flag. While the flag is set, the description
 * and the Book button are mounted below. Booking itself is left to the parent through onBook.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { SpecialityWithDoctorCount } from '@/records';
import { doctorCountText } from '../rules/doctorTexts';
import { SpecialityIcon } from './SpecialityIcon';

interface MentalHealthSpecialityCardProps {
  speciality: SpecialityWithDoctorCount;
  /**
   * Called without arguments, so the parent has to bind the speciality itself.
   */
  onBook: () => void;
}

export function MentalHealthSpecialityCard({ speciality, onBook }: MentalHealthSpecialityCardProps) {
  // A missing doctor count is shown as 0, and a missing or empty description is left out while the
  // button stays.
  const { specialityName, specialityIcon, specialityDesc, numOfDoctors } = speciality;
  // Each card holds its own flag, so several can be open at once, and a card that is unmounted
  // comes back closed.
  const [expanded, setExpanded] = useState(false);
  return (
    <View style={styles.card}>
      <Touchable
        role="button"
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        style={styles.row}
      >
        <View style={styles.disc}>
          <SpecialityIcon uri={specialityIcon} />
        </View>
        <View style={styles.names}>
          <Text h3 bold ternary left numberOfLines={3}>
            {specialityName}
          </Text>
          <Text h5 left>
            {doctorCountText(numOfDoctors ?? 0)}
          </Text>
        </View>
        <Icon name={expanded ? 'chevronUp' : 'chevronDown'} size={20} />
      </Touchable>
      {expanded && (
        <View style={styles.more}>
          {!!specialityDesc && (
            <Text h4 left>
              {specialityDesc}
            </Text>
          )}
          <Button
            primary
            text={t('Screen:book')}
            accessibilityLabel={`${t('Screen:book')}, ${specialityName}`}
            onPress={onBook}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The zero padding must come after the spread card style to override it. The header row carries
 * the padding instead, so the pressable area reaches the card's edges.
 */
const styles = StyleSheet.create({
  card: { ...card, padding: 0 },
  row: { padding: SIZES.BASE, flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE },
  disc: { padding: 11, borderRadius: SIZES.BASE * 2, backgroundColor: COLORS.GREY_LIGHT },
  names: { flex: 1 },
  more: { gap: SIZES.BASE, padding: SIZES.BASE, paddingTop: 0 },
});
