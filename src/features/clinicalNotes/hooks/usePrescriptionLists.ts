import type { Choices } from '@/components/ChoiceField';
import { isRTL } from '@/foundation/i18n';
import type { RootState } from '@/store/rootReducer';
import { useRead, type Reading } from '@/store/useRead';
import { useBrandNames } from '../shared/useBrandNames';
import type { PrescriptionLookupItem } from '../state/choices';
import { durations, frequencies, routes } from '../state/lookups';

const slice = (state: RootState) => state.DoctorAddPrescriptionReducer;
const UNTIL_THERE = { when: 'missing' } as const;

const listIn = <Lists>(
  read: Reading<Lists>,
  pick: (lists: Lists) => PrescriptionLookupItem[],
): Choices<PrescriptionLookupItem> => ({ ...read, data: read.data && pick(read.data) });

/** The lists to choose from in the prescription form, by the name of the field. */
export function usePrescriptionLists() {
  const medicineName = useBrandNames();
  const route = useRead(routes, slice, undefined, UNTIL_THERE);
  const howOften = useRead(frequencies, slice, undefined, UNTIL_THERE);
  const howLong = useRead(durations, slice, undefined, UNTIL_THERE);
  return {
    medicineName,
    route,
    frequency: listIn(howOften, (lists) => lists.prescriptionFrequencies),
    freqUnit: listIn(howOften, (lists) => lists.frequencyUnits),
    duration: listIn(howLong, (lists) => lists.prescriptionDuration),
    durUnit: listIn(howLong, (lists) => lists.durationUnits.filter(({ isArabic }) => isRTL || !isArabic)),
  };
}

export type PrescriptionLists = ReturnType<typeof usePrescriptionLists>;
