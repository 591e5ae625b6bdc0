/*
 * Runs the doctor listing: it turns route parameters into criteria, reads the pages that match and
 * starts bookings or referrals. The outer screen derives the opening criteria and keys `Listing`
 * by them, so new parameters give a fresh instance. Inside, `criteria` drives the reading, while
 * `search` and `filters` hold what the user has entered so far. Typing reaches the criteria after
 * a delay; applying or clearing the filters reaches them at once, through `show`.
 */
import { useCallback, useState } from 'react';
import { PanelOverPage } from '@/components/PanelOverPage';
import { useSearchDelay } from '@/components/SearchStrip/useSearchDelay';
import { useScreenView } from '@/components/useScreenView';
import { useReferral } from '@/features/appointments/shared/useReferral';
import { t } from '@/foundation/i18n';
import type { RouteParams, ScreenProps } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import type { DoctorDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocationAndRate } from '@/store/useLocationAndRate';
import { usePages } from '@/store/usePages';
import { notYet } from '@/store/useRead';
import { useFilterValues } from '../hooks/useFilterValues';
import { useStartBooking } from '../hooks/useStartBooking';
import { DoctorFilter } from '../shared/DoctorFilter';
import { doctorList } from '../state/doctorList';
import type { DoctorCriteria } from '../state/types';
import { DoctorsListing } from './DoctorsListing';

const SEARCH_DELAY_MS = 2000;

type Params = RouteParams['DoctorsListing'];

/** What the list looks for when it opens. If the route names no doctors, it waits for a search. */
function openingCriteria({
  specialityId,
  searchByDoctorName,
  filterData,
  appointmentId,
}: Params): DoctorCriteria | undefined {
  // A name outranks the rest: with a name and a speciality in the route, the search covers the
  // name alone.
  if (searchByDoctorName) return { fullName: searchByDoctorName };
  // An `appointmentId` alone gives `{ specialityId: undefined }`, which is still a record of
  // criteria, so a referral reads its list at once. With no parameters the result is undefined and
  // nothing is read yet.
  return specialityId || filterData || appointmentId ? { ...filterData, specialityId } : undefined;
}

export function DoctorsListingScreen(props: ScreenProps<'DoctorsListing'>) {
  const opening = openingCriteria(props.route.params ?? {});
  useLocationAndRate();
  useScreenView('Book Appointment');
  // A banner can lead an open listing to other doctors. The key then starts search, filters and list afresh.
  return (
    <Listing
      key={JSON.stringify([opening, props.route.params?.appointmentId])}
      opening={opening}
      {...props}
    />
  );
}

function Listing({
  navigation,
  route,
  opening,
}: ScreenProps<'DoctorsListing'> & { opening?: DoctorCriteria }) {
  const { specialityId, searchByDoctorName, filterData, appointmentId } = route.params ?? {};
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  // `opening` counts at the first render only. Later changes to it arrive through the key, which
  // mounts a new `Listing`.
  const [criteria, setCriteria] = useState(opening);
  const [search, setSearch] = useState('');
  const [showFilter, setShowFilter] = useState(false);
  const { filters, setFilters, filterState } = useFilterValues(filterData);
  // Applying the same criteria again reads the list again.
  const pages = usePages(doctorList, (state) => state.AppointmentBookingReducer, criteria ?? notYet, {
    againAt: criteria,
  });
  // Kept stable because `startBooking` is rebuilt whenever this function changes, and the cards
  // receive `startBooking`.
  const openWizard = useCallback(
    (profile: DoctorDTO) => {
      navigation.navigate('BookOnlineAppointment', { profile });
      logEvent('book_appointment', { type: 'Booking Started' });
    },
    [navigation],
  );
  const { startBooking, waitingDoctorId } = useStartBooking(navigation, openWizard);
  const referral = useReferral(appointmentId);
  const searchDelay = useSearchDelay(SEARCH_DELAY_MS);

  function show(wanted: DoctorCriteria) {
    // A search still waiting would otherwise fire after this and put its old text back. Clear the
    // list one second after typing, and the typed name would return a second later.
    searchDelay.cancel();
    setShowFilter(false);
    setCriteria(wanted);
  }

  // The strip shows the raw text at once, and the trimmed text joins the criteria after two
  // seconds without typing. Each keystroke starts the wait again.
  function handleSearchDebounce(text: string) {
    setSearch(text);
    // A new search keeps the filters that were applied, since the panel still shows them.
    searchDelay.restart(() => setCriteria((held) => ({ ...held, specialityId, fullName: text.trim() })));
  }

  // Returns to the speciality alone. Route parameters have to be cleared too, or the key would
  // keep standing for the old name or filter. When that changes the key, a new `Listing` starts;
  // when the key stays the same, the calls below do the clearing.
  function refreshPage() {
    if (searchByDoctorName || filterData)
      navigation.setParams({ searchByDoctorName: undefined, filterData: {} });
    setSearch('');
    setFilters({});
    show({ specialityId });
  }

  const filterPanel = (
    <DoctorFilter
      clinicSearchByDoctor={false}
      state={{ ...filterState, setShowFilter }}
      actions={{ refreshPage, onApply: () => show({ ...filters, specialityId, fullName: search.trim() }) }}
    />
  );
  // The speciality does not count as narrowing, because clearing keeps it. An empty speciality
  // therefore leads on to other specialities and offers no clearing.
  const narrowed = !!(criteria?.fullName || criteria?.gender || criteria?.rating || criteria?.fee);
  // A referral goes to colleagues, so other doctors are dropped after reading. Data that has not
  // arrived stays as it is and is not mistaken for an empty list.
  const doctors = referral && pages.data ? pages.data.filter(referral.isColleague) : pages.data;
  const found = searchDelay.covered({ ...pages, data: doctors });
  return (
    <PanelOverPage
      panel={showFilter && filterPanel}
      title={t('doctorFilter:filters')}
      onClose={() => setShowFilter(false)}
    >
      <DoctorsListing
        navigation={navigation}
        state={{ pages: found, isLoggedIn, search, narrowed, waitingDoctorId, referral }}
        actions={{
          handleSearchDebounce,
          refreshPage,
          openFilter: () => setShowFilter(true),
          handleBookAppointment: startBooking,
        }}
      />
    </PanelOverPage>
  );
}
