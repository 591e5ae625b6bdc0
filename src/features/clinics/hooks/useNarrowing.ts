import { useState } from 'react';
import { useSearchDelay } from '@/components/SearchStrip/useSearchDelay';
import type { Gender } from '@/records';
import { useRead } from '@/store/useRead';
import { allLocations, cityOf, clinicCities } from '../state/clinicCities';

const SEARCH_DELAY_MS = 2000;

/** The conditions that narrow a list of clinics or doctors. An empty value means any. */
interface Criteria {
  name?: string;
  city?: string;
  gender?: Gender | null;
  rating?: '2' | '3' | '4' | '5' | null;
}

/** The search field, the city and the filter panel above a list. */
export function useNarrowing() {
  const [search, setSearch] = useState('');
  const [criteria, setCriteria] = useState<Criteria>({});
  /** The choices in the filter panel. The next search uses gender and rating even if they are not applied. */
  const [chosen, setChosen] = useState<Criteria>({});
  const [showFilter, setShowFilter] = useState(false);
  const searchDelay = useSearchDelay(SEARCH_DELAY_MS);
  const cities = useRead(clinicCities, (state) => state.FetchClinicCitiesReducer, undefined);

  function show(wanted: Criteria) {
    searchDelay.cancel();
    setShowFilter(false);
    setCriteria(wanted);
  }
  const edit = (changed: Criteria) => setChosen((held) => ({ ...held, ...changed }));
  const { gender, rating } = chosen;

  const state = {
    search,
    /** A new record at each Apply and Clear all, so that the same query can be asked again. */
    criteria,
    isNarrowed: Object.values(criteria).some(Boolean),
    showFilter,
    // The panel shows the chosen city, and the list the one that has been applied.
    location: (showFilter ? chosen : criteria).city ?? allLocations(),
    clinicCities: cities.data ?? undefined,
    /** Whether the cities have been read, or are still being read. */
    hasCities: !!cities.data || !cities.failed,
    gender,
    rating,
    setGender: (wanted: Criteria['gender']) => edit({ gender: wanted }),
    setRating: (wanted: Criteria['rating']) => edit({ rating: wanted }),
  };

  const actions = {
    handleSearchDebounce(text: string) {
      setSearch(text);
      searchDelay.restart(() => setCriteria((held) => ({ ...held, gender, rating, name: text.trim() })));
    },
    openFilter() {
      edit({ city: criteria.city });
      setShowFilter(true);
    },
    onChangeLocation: (location: string) => edit({ city: cityOf(location) }),
    onCancel: () => setShowFilter(false),
    /** Called by the panel, and by the choice of a city above the list. */
    onApply: (location?: string) => show({ gender, rating, name: search.trim(), city: cityOf(location) }),
    refreshPage() {
      setSearch('');
      setChosen({});
      show({});
      if (cities.failed) cities.reload();
    },
  };

  return { state, actions, covered: searchDelay.covered };
}

export type Narrowing = Pick<ReturnType<typeof useNarrowing>, 'state' | 'actions'>;
