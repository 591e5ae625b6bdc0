import { ApiClient, Endpoints, usableList } from '@/foundation/api';
import { isRTL } from '@/foundation/i18n';
import { notSignedIn, readOperation, requestSlice } from '@/foundation/request';

const ALL_LOCATIONS = { en: 'All locations', ar: 'جميع المواقع' };

/** The first entry of every choice of cities. */
export const allLocations = () => ALL_LOCATIONS[isRTL ? 'ar' : 'en'];

/** The city that a choice narrows to: none for "All locations", in whichever language the list was read. */
export const cityOf = (location?: string) =>
  location && !Object.values(ALL_LOCATIONS).includes(location) ? location : undefined;

/** Only signed-in users can read the cities: a guest has no choice of them. */
export const clinicCities = readOperation({
  type: 'FETCH_ALL_CLINICS_CITIES',
  names: { reset: 'FETCH_ALL_CLINICS_CITIES_RESET' },
  field: 'clinicCities',
  async run() {
    const cities = usableList(await ApiClient.getRequestData<string[]>(Endpoints.FETCH_CLINIC_CITIES_URL));
    return cities === notSignedIn ? cities : [allLocations(), ...cities];
  },
});

export const FetchClinicCitiesReducer = requestSlice([clinicCities]);
