/*
 * Builds three reducers from the operations' action types. The first keeps a doctor's page
 * together with the later update of its slots, since both work on one `doctorData`; the others
 * keep a profile and two rosters. `flagsOf` and `outcomeOf` supply the usual members, and the `on`
 * handlers add what goes beyond them.
 */
import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import type { PatientAvailabilitySlot } from '@/records';
import { doctorPage } from '../state/doctorPage';
import type { DoctorDataForPatient } from '../state/types';
import { clinicDoctorRoster, doctorPageSlots, doctorProfileForPatient, doctorRoster } from './operations';

/**
 * The slot update at rest. Handlers spread it first and set their own flag after it; the other
 * order would wipe the flag just set.
 */
const notUpdating = {
  isLoadingUpdating: false,
  successUpdating: false,
  errorUpdating: false,
  resetSucess: false,
};
const sinceReset = () => ({ resetSucess: false });

export const FetchDoctorDataForPatientReducer = requestSlice([flagsOf(doctorPage, 'doctorData')], {
  initial: { ...notUpdating, doctorData: null as DoctorDataForPatient | null },
  on: {
    [doctorPage.types.request]: sinceReset,
    [doctorPage.types.success]: sinceReset,
    [doctorPage.types.failure]: sinceReset,
    [doctorPage.types.toggle]: () => ({ ...notUpdating, fetchFirstTime: false }),
    [doctorPage.types.reset]: () => ({ resetSucess: true }),
    [doctorPageSlots.types.request]: () => ({ ...notUpdating, isLoadingUpdating: true }),
    // The new slots replace `availabilities` as a whole, and the doctor's other members are
    // carried over.
    [doctorPageSlots.types.success]: (
      { doctorData },
      { payload }: { payload: PatientAvailabilitySlot[] },
    ) => ({
      ...notUpdating,
      successUpdating: true,
      doctorData: { ...doctorData!, availabilities: payload },
    }),
    // The error shares `doctorDataError` with the page, so `errorUpdating` is what marks a failed
    // slot update.
    [doctorPageSlots.types.failure]: (_, { error }: { error: unknown }) => ({
      ...notUpdating,
      errorUpdating: true,
      doctorDataError: error,
    }),
  },
});

export const DoctorProfileForPatientReducer = requestSlice(
  [outcomeOf(doctorProfileForPatient, 'doctorProfile')],
  { on: { [doctorProfileForPatient.types.toggle]: () => ({ fetchFirstTime: false }) } },
);

export const GetAllDoctorsReducer = requestSlice(
  [
    outcomeOf(doctorRoster, 'allDoctors'),
    outcomeOf(clinicDoctorRoster, 'allDoctorsClinic', {
      suffix: 'Clinic',
      fields: { allDoctorsClinicError: 'allDoctorsErrorClinic' },
    }),
  ],
  {
    on: {
      [doctorRoster.types.toggle]: () => ({ fetchFirstTime: false }),
      // The suffix keeps the two rosters apart in one state, so each toggle clears its own flag.
      [clinicDoctorRoster.types.toggle]: () => ({ fetchFirstTimeClinic: false }),
    },
  },
);
