import { useState } from 'react';
import type { DoctorFilters } from '../state/types';

/** The values of the filter panel, and the part of its `state` bundle that shows and sets them. */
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
