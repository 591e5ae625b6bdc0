/*
 * Draws one clinic as an item of a list: its name, a line on its standing, three facts and two
 * things to press. The card keeps no state and loads nothing. The parent passes the clinic and two
 * callbacks, and a press hands that same clinic back to one of them, so the parent decides where
 * it leads. The name is worked out once and serves both the heading and the labels for screen
 * readers.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { CardFact } from '@/components/CardFact';
import { Stars } from '@/components/Stars';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t, type TranslationKey } from '@/foundation/i18n';
import { card, SIZES } from '@/foundation/theme';
import type { Clinic } from '@/records';
import { cityName, clinicName } from '../shared/clinicTexts';

export interface ClinicCardActions {
  viewDetails: (clinic: Clinic) => void;
  /**
   * Called by the button at the foot of the card. The card as a whole does not react to a press.
   */
  handleCardPress: (clinic: Clinic) => void;
}

export function ClinicCard({ item, actions }: { item: Clinic; actions: ClinicCardActions }) {
  const name = clinicName(item);
  // The visible words are the same on each card, so the label for screen readers adds the clinic.
  // For a clinic named North it is the translated action followed by ", North".
  const ofThisClinic = (action: TranslationKey) => `${t(action)}, ${name}`;
  return (
    <View role="listitem" style={styles.card}>
      <View style={styles.top}>
        <View style={styles.who}>
          <Text h3 bold ternary left numberOfLines={2}>
            {name}
          </Text>
          <View style={styles.standing}>
            <Stars rating={5} size={12} />
            <Text h5>{`(${t('BookAppointment:recentlyJoined')})`}</Text>
          </View>
        </View>
        <Touchable
          role="button"
          aria-label={ofThisClinic('AppointmentsScreen:viewDetails')}
          onPress={() => actions.viewDetails(item)}
          style={styles.link}
        >
          <Text h4 underline>
            {t('AppointmentsScreen:viewDetails')}
          </Text>
        </Touchable>
      </View>
      <View style={styles.facts}>
        <CardFact
          label={t('AppointmentsScreen:NumberOfSpecialities')}
          value={item.clinicSpecialities?.length ?? 0}
        />
        <CardFact label={t('AppointmentsScreen:NumberOfDoctors')} value={item.numberOfDoctors ?? 0} />
        <CardFact label={t('AppointmentsScreen:CityLocation')} value={cityName(item.clinicAddress)} />
      </View>
      <Button
        primary
        width="100%"
        text={t('AppointmentsScreen:ViewDoctors')}
        accessibilityLabel={ofThisClinic('AppointmentsScreen:ViewDoctors')}
        onPress={() => actions.handleCardPress(item)}
      />
    </View>
  );
}

/**
 * The shared card style is spread first, so the gap and the margin written after it win.
 */
const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75, marginBottom: SIZES.BASE },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: SIZES.BASE / 2 },
  who: { flex: 1, gap: 2 },
  standing: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZES.BASE / 2 },
  link: { minHeight: SIZES.TOUCH_TARGET },
  facts: { gap: 2 },
});
