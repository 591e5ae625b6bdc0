/*
 * Lays out the ways to book care as a page, with a tour that explains each card. Which cards
 * appear depends on the sign-in, the country and the build, while the online card is always there.
 * Most cards navigate by themselves; home care is handed to the parent through `loadInBrowser`.
 * The hook that starts the tour needs a tour provider above this component.
 */
import { StyleSheet, View } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { TourStep, useTourOnce } from '@/components/Tour';
import { RejoinOffer } from '@/features/instantRooms/shared/RejoinOffer';
import { BuildConfig } from '@/foundation/config/BuildConfig';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { CountryCode } from '@/records';
import { OptionCard } from '../components/OptionCard';
import { offersHomeCare } from '../rules/homeCare';

interface BookAppointmentOptionsProps {
  navigation: Navigation;
  /**
   * Decides two things: whether the instant card may show, and whether the close button leads to
   * `Profile` or to `Landing`.
   */
  isLoggedIn: boolean;
  /**
   * The clinic card is tied to `LY` itself, but the home care card asks `offersHomeCare`. A
   * country added to the home care forms therefore gains that card and no clinic card.
   */
  country_code: CountryCode;
  loadInBrowser: () => void;
}

export function BookAppointmentOptions({
  navigation,
  isLoggedIn,
  country_code,
  loadInBrowser,
}: BookAppointmentOptionsProps) {
  // The steps keep fixed order numbers even when some are absent. A guest in `JO` gets steps 2 and
  // 4, for online and home care.
  useTourOnce('BookAppointmentOptionsOverlay');
  return (
    <GlobalWrapper scroll style={styles.page}>
      <View style={styles.top}>
        <Text h1 bold left role="heading" style={styles.title}>
          {t('doctorProfile:bookAppointment')}
        </Text>
        <IconButton
          name="close"
          label={t('notificationsScr:close')}
          onPress={() => navigation.navigate(isLoggedIn ? 'Profile' : 'Landing')}
        />
      </View>
      <RejoinOffer />
      {isLoggedIn && BuildConfig.environment === 'Development' && (
        <TourStep name="Instant" order={1} text={t('Overlays:bookInstant')}>
          <OptionCard
            option="instant"
            onPress={() => navigation.navigate('SpecialitiesInstant', { type: 'instant' })}
          />
        </TourStep>
      )}
      <TourStep name="Online" order={2} text={t('Overlays:bookOnline')}>
        <OptionCard option="online" onPress={() => navigation.navigate('Specialities', { type: 'online' })} />
      </TourStep>
      {country_code === 'LY' && (
        <TourStep name="Clinic" order={3} text={t('Overlays:bookClinic')}>
          <OptionCard option="clinic" onPress={() => navigation.navigate('clinicAppointment')} />
        </TourStep>
      )}
      {offersHomeCare(country_code) && (
        <TourStep name="Homecare" order={4} text={t('Overlays:homeCare')}>
          <OptionCard option="homeCare" onPress={loadInBrowser} />
        </TourStep>
      )}
    </GlobalWrapper>
  );
}

/**
 * The title takes the free width of the row, which pushes the close button to its far end.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.BASE },
  top: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
