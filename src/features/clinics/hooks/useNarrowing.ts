import { useState } from 'react';
import { useSearchDelay } from '@/components/SearchStrip/useSearchDelay';
import type { Gender } from '@/records';
import { useRead } from '@/store/useRead';
import { allLocations, cityOf, clinicCities } from '../state/clinicCities';

const SEARCH_DELAY_MS = 2000;

/** What keeps clinics or doctors out of a list. An empty value means any. */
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
  /** In the panel. What was chosen and not applied waits there for the next search. */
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
    // Beside the list stands the city that it is of.
    location: (showFilter ? chosen : criteria).city ?? allLocations(),
    clinicCities: cities.data ?? undefined,
    /** Where they cannot be read, the clinics have no row for them. Until then it keeps its place. */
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
    /** From the panel, and from the choice of a city beside the list. */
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
