import { useState } from 'react';
import { useSearchDelay } from '@/components/SearchStrip/useSearchDelay';
import type { AppointmentListQuery } from '@/records';

export type Filters = Pick<AppointmentListQuery, 'appointmentType' | 'appointmentStatus' | 'specialityID'>;

const SEARCH_DELAY_MS = 2000;

/** The search and the filters above a list. `query` is the part of them that has been applied. */
export function useListQuery(searchBy: 'doctorName' | 'patientName') {
  const [search, setSearch] = useState('');
  const [filters, setFilters] = useState<Filters>({});
  const [query, setQuery] = useState<AppointmentListQuery>({});
  const searchDelay = useSearchDelay(SEARCH_DELAY_MS);

  function apply(wanted: Filters, text: string) {
    searchDelay.cancel();
    setSearch(text);
    setFilters(wanted);
    setQuery({ ...wanted, [searchBy]: text.trim() });
  }

  return {
    query,
    search,
    filters,
    setFilters,
    covered: searchDelay.covered,
    type(text: string) {
      setSearch(text);
      searchDelay.restart(() => setQuery((applied) => ({ ...applied, [searchBy]: text.trim() })));
    },
    applyFilters: () => apply(filters, search),
    clearFilters: () => apply({}, search),
    clearAll: () => apply({}, ''),
  };
}
