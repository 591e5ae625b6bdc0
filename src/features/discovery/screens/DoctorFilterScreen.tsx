/*
 * Shows the doctor filter as a full page and sends the chosen values back to the listing as route
 * parameters.
 */
import { useFullScreen } from '@/features/shell/shared/useFullScreen';
import type { ScreenProps } from '@/foundation/routes';
import { useFilterValues } from '../hooks/useFilterValues';
import { DoctorFilter } from '../shared/DoctorFilter';
import type { DoctorFilters } from '../state/types';

/** The filter panel as a page of its own. It hands its values to the doctor listing. */
export function DoctorFilterScreen({ navigation, route }: ScreenProps<'DoctorFilter'>) {
  const { filters, filterState } = useFilterValues(route.params?.filterData);
  useFullScreen();

  // Merging keeps the listing's other parameters, such as `specialityId`. The name has to be
  // cleared, because the listing would otherwise search by it and ignore the filter. Clearing the
  // panel sends `{}`, which still counts as a filter and so reads the unfiltered list.
  const showDoctors = (filterData: DoctorFilters) =>
    navigation.popTo('DoctorsListing', { filterData, searchByDoctorName: undefined }, { merge: true });

  return (
    <DoctorFilter
      clinicSearchByDoctor={false}
      state={filterState}
      actions={{ refreshPage: () => showDoctors({}), onApply: () => showDoctors(filters) }}
      onCancel={() => navigation.goBack()}
    />
  );
}
