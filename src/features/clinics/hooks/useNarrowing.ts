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

/** The search field, the city and the filter panel above a list. The panel's values count only once applied. */
export function useNarrowing() {
  const [search, setSearch] = useState('');
  const [criteria, setCriteria] = useState<Criteria>({});
  /** Null while the panel is closed. */
  const [draft, setDraft] = useState<Criteria | null>(null);
  const searchDelay = useSearchDelay(SEARCH_DELAY_MS);
  const cities = useRead(clinicCities, (state) => state.FetchClinicCitiesReducer, undefined);

  function show(wanted: Criteria) {
    searchDelay.cancel();
    setDraft(null);
    setCriteria(wanted);
  }
  const edit = (changed: Criteria) => setDraft((held) => ({ ...held, ...changed }));
  const shown = draft ?? criteria;

  const state = {
    search,
    /** A new record at each Apply and Clear all, so that the same query can be asked again. */
    criteria,
    isNarrowed: Object.values(criteria).some(Boolean),
    showFilter: draft !== null,
    location: shown.city ?? allLocations(),
    clinicCities: cities.data ?? undefined,
    gender: shown.gender,
    rating: shown.rating,
    setGender: (gender: Criteria['gender']) => edit({ gender }),
    setRating: (rating: Criteria['rating']) => edit({ rating }),
  };

  const actions = {
    handleSearchDebounce(text: string) {
      setSearch(text);
      searchDelay.restart(() => setCriteria((held) => ({ ...held, name: text.trim() })));
    },
    openFilter: () => setDraft(criteria),
    onChangeLocation: (location: string) => edit({ city: cityOf(location) }),
    onCancel: () => setDraft(null),
    /** From the panel, and from the choice of a city beside the list. */
    onApply: (location?: string) => show({ ...shown, name: search.trim(), city: cityOf(location) }),
    refreshPage() {
      setSearch('');
      show({});
      if (cities.failed) cities.reload();
    },
  };

  return { state, actions, covered: searchDelay.covered };
}

export type Narrowing = Pick<ReturnType<typeof useNarrowing>, 'state' | 'actions'>;
