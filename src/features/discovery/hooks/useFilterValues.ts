import { useState } from 'react';
import type { DoctorFilters } from '../state/types';

/** Holds the values of the filter panel. Pass `filterState` to the panel in its `state` property. */
export function useFilterValues(initial: DoctorFilters = {}) {
  const [filters, setFilters] = useState(initial);
  const setter =
    <Name extends keyof DoctorFilters>(name: Name) =>
    (value: DoctorFilters[Name]) =>
      setFilters((held) => ({ ...held, [name]: value }));

  return {
    filters,
    setFilters,
    filterState: {
      ...filters,
      setGender: setter('gender'),
      setRating: setter('rating'),
      setFee: setter('fee'),
    },
  };
}
