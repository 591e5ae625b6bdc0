/*
 * Connects the page of booking options to the store and to the home care form. The provider has to
 * sit here, above `BookAppointmentOptions`, because that component starts the tour in its own
 * body.
 */
import { TourProvider } from '@/components/Tour';
import type { ScreenProps } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { openHomeCareForm } from '../rules/homeCare';
import { BookAppointmentOptions } from './BookAppointmentOptions';

export function BookAppointmentOptionsScreen({ navigation }: ScreenProps<'BookAppointmentOption'>) {
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  // The same country decides whether the home care card shows and which form it opens.
  const country = useAppSelector((state) => state.LocalizationReducer.country_code);

  return (
    <TourProvider>
      <BookAppointmentOptions
        navigation={navigation}
        isLoggedIn={isLoggedIn}
        country_code={country}
        loadInBrowser={() => openHomeCareForm(country)}
      />
    </TourProvider>
  );
}
