/*
 * Builds the profile slices, which turn the steps of each operation into flags, errors and lists
 * under fixed field names. Simple slices leave this to `flagsOf` or `outcomeOf`; the others map
 * action types to handlers by hand, because several operations report through the same types or
 * fields. A handler returns only the fields that change, so a field it omits keeps its value. The
 * small constants above each slice hold the resting values that its handlers spread first and then
 * override, so the order inside those literals matters.
 */
import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import type { DoctorReview, Speciality, SpecialityWithDoctorCount } from '@/records';
import {
  certificateNames,
  deleteCertificate,
  saveCertificate,
  updateCertificate,
} from '../state/doctorCertificate';
import { doctorPersonalProfileUpdate } from '../state/doctorPersonalProfileUpdate';
import { doctorProfile, doctorProfileProfessionalSuccess, sharedNames } from '../state/doctorProfile';
import {
  allSpecialities,
  deleteSpeciality,
  saveSecondarySpeciality,
  saveSpeciality,
  secondarySpecialities,
  specialitiesWithCount,
  specialityNames,
  updateSpeciality,
} from '../state/doctorSpeciality';
import { patientProfile } from '../state/patientProfile';
import {
  patientProfileUpdate,
  patientSocialProfileUpdateSuccessAction,
  SOCIAL_UPDATE_ERROR,
} from '../state/patientProfileUpdate';
import {
  doctorImageRemove,
  doctorImageUpload,
  patientImageRemove,
  patientImageUpload,
} from '../state/profileImage';
import {
  doctorReviews,
  doctorSpecialitySuccessAction,
  toggleDoctorPersonalProfileImageCroppingStatus,
  togglePatientProfileImageCroppingStatus,
} from './operations';

/**
 * Here the toggle also ends the first-fetch state.
 */
export const PatientProfileReducer = requestSlice([flagsOf(patientProfile, 'patientProfile')], {
  on: { [patientProfile.types.toggle]: () => ({ fetchFirstTime: false }) },
});

/**
 * `fields` renames the flags of this slice; `UpdatePatientProfileReducer` passes no such names.
 */
export const UpdateDoctorPersonalProfileReducer = requestSlice([
  outcomeOf(doctorPersonalProfileUpdate, 'doctorPersonalProfileUpdate', {
    fields: {
      isLoading: 'isLoadingUpdateProfile',
      success: 'successUpdatingProfile',
      error: 'doctorPersonalProfileUpdateErrorStatus',
    },
    fetchFirstTime: false,
  }),
]);

/**
 * Serves both as the initial state and as the patch that clears an earlier sign-up outcome.
 */
const noSocialOutcome = { socialRegSuccess: false, socialRegError: null as unknown };

export const UpdatePatientProfileReducer = requestSlice(
  [outcomeOf(patientProfileUpdate, 'patientProfileUpdate', { fetchFirstTime: false })],
  {
    initial: noSocialOutcome,
    on: {
      // A new update forgets the last sign-up outcome, so an old success is not taken for the new
      // one.
      [patientProfileUpdate.types.request]: () => noSocialOutcome,
      [patientProfileUpdate.types.toggle]: () => noSocialOutcome,
      // A patient's sign-up replaces the success and failure creators of the update with the
      // social ones. The ordinary outcome is then not sent, so these two handlers must end
      // `isLoading` themselves.
      [patientSocialProfileUpdateSuccessAction.type]: () => ({
        isLoading: false,
        socialRegSuccess: true,
        socialRegError: null,
      }),
      [SOCIAL_UPDATE_ERROR]: (_, { error }: { error: unknown }) => ({
        isLoading: false,
        socialRegSuccess: false,
        socialRegError: error,
      }),
    },
  },
);

/**
 * Holds no error, so a handler that spreads it leaves `doctorCertificateError` alone unless it
 * sets that field too.
 */
const noCertificateWrite = {
  isLoading: false,
  doctorCertificateSuccess: false,
  isLoadingSaveDoctorCertificate: false,
  isLoadingUpdateDoctorCertificate: false,
  isLoadingDeleteDoctorCertificate: false,
};
/**
 * Makes the request handler for one write: `isLoadingSaveDoctorCertificate` gives a patch with
 * that flag and `isLoading` true, and the success false. The flags of the other two writes stay as
 * they were.
 */
const writingCertificate = (flag: keyof typeof noCertificateWrite) => () => ({
  [flag]: true,
  isLoading: true,
  doctorCertificateSuccess: false,
});

export const DoctorCertificateReducer = requestSlice([], {
  initial: { ...noCertificateWrite, doctorCertificateError: null as unknown },
  on: {
    [saveCertificate.types.request]: writingCertificate('isLoadingSaveDoctorCertificate'),
    [updateCertificate.types.request]: writingCertificate('isLoadingUpdateDoctorCertificate'),
    [deleteCertificate.types.request]: writingCertificate('isLoadingDeleteDoctorCertificate'),
    // The shared success type does not tell which write has ended, so all three write flags are
    // cleared together. The same holds for the failure.
    [certificateNames.success]: () => ({ ...noCertificateWrite, doctorCertificateSuccess: true }),
    [certificateNames.failure]: (_, { error }: { error: unknown }) => ({
      ...noCertificateWrite,
      doctorCertificateError: error,
    }),
    [certificateNames.toggle]: () => ({ ...noCertificateWrite, doctorCertificateError: null }),
  },
});

const noDoctorProfile = {
  doctorProfileError: null as unknown,
  doctorProfileSuccess: false,
  doctorProfileProfessionalSuccess: false,
  isLoading: false,
  error: false,
  fetchFirstTime: true,
  doctorReviews: null as DoctorReview[] | null,
  isLoadingDoctorReviews: false,
};
/**
 * Spread by each step below except the reset, so any of them ends the first-fetch state. It leaves
 * out the reviews, the stored error and `doctorProfileProfessionalSuccess`, which therefore
 * outlast a new profile request.
 */
const idle = { isLoading: false, doctorProfileSuccess: false, error: false, fetchFirstTime: false };

export const DoctorProfileReducer = requestSlice([], {
  initial: noDoctorProfile,
  on: {
    [doctorProfile.types.request]: () => ({ ...idle, isLoading: true }),
    [doctorProfile.types.success]: () => ({ ...idle, doctorProfileSuccess: true }),
    [doctorProfileProfessionalSuccess.type]: () => ({ ...idle, doctorProfileProfessionalSuccess: true }),
    // Reviews raise the general `isLoading` as well as their own flag.
    [doctorReviews.types.request]: () => ({ ...idle, isLoading: true, isLoadingDoctorReviews: true }),
    [doctorReviews.types.success]: (_, { payload }: { payload: DoctorReview[] }) => ({
      ...idle,
      doctorReviews: payload,
      isLoadingDoctorReviews: false,
    }),
    [sharedNames.failure]: (_, { error }: { error: unknown }) => ({
      ...idle,
      doctorProfileError: error,
      error: true,
    }),
    [sharedNames.toggle]: () => ({
      ...idle,
      doctorProfileError: null,
      doctorProfileProfessionalSuccess: false,
      isLoadingDoctorReviews: false,
    }),
    // Returns the whole initial state: the reviews are dropped and `fetchFirstTime` is true again.
    [sharedNames.reset]: () => noDoctorProfile,
  },
});

const noWrite = {
  isLoadingSaveDoctorSpeciality: false,
  isLoadingSaveDoctorSpecialitySecondary: false,
  isLoadingUpdateDoctorSpeciality: false,
  isLoadingDeleteDoctorSpeciality: false,
};
/**
 * These three flags are shared by reads and writes. The per-write flags are kept apart in
 * `noWrite`, so a read that starts does not clear a write still under way.
 */
const specialityIdle = { isLoading: false, doctorSpecialitySuccess: false, error: false };
const succeeded = { ...specialityIdle, doctorSpecialitySuccess: true };
const reading = () => ({ ...specialityIdle, isLoading: true });
/**
 * A write shows only in its own flag and turns `isLoading` off. Unlike `reading`, it leaves
 * `doctorSpecialitySuccess` unchanged.
 */
const writing = (flag: keyof typeof noWrite) => () => ({ [flag]: true, isLoading: false, error: false });

type Counts = { payload: SpecialityWithDoctorCount[] };
type Failure = { error: unknown };

/** Seven operations share one set of flags here, so the slice names every step itself. */
export const DoctorSpecialityReducer = requestSlice([], {
  initial: {
    ...specialityIdle,
    ...noWrite,
    allSpecialities: [] as Speciality[],
    allSpecialitiesWithCount: [] as SpecialityWithDoctorCount[],
    secondarySpecialities: [] as SpecialityWithDoctorCount[],
    doctorSecondarySpecialitySuccess: false,
    doctorSecondarySpecialityError: false,
    doctorSpecialityError: null as unknown,
    fetchFirstTime: true,
    fetchFirstTimeDoctorCount: true,
  },
  on: {
    [allSpecialities.types.request]: reading,
    // Each list has its own first-fetch flag: loading this one leaves `fetchFirstTimeDoctorCount`
    // as it was.
    [allSpecialities.types.success]: (_, { payload }: { payload: Speciality[] }) => ({
      ...succeeded,
      allSpecialities: payload,
      fetchFirstTime: false,
    }),

    [specialitiesWithCount.types.request]: reading,
    [specialitiesWithCount.types.success]: (_, { payload }: Counts) => ({
      ...succeeded,
      allSpecialitiesWithCount: payload,
      fetchFirstTimeDoctorCount: false,
    }),
    // This toggle also empties the counted list, while `allSpecialities` is kept.
    [specialitiesWithCount.types.toggle]: () => ({
      ...specialityIdle,
      allSpecialitiesWithCount: [],
      fetchFirstTimeDoctorCount: false,
    }),

    // Secondary specialities have their own success flag, so loading them does not look like a
    // success of the main list.
    [secondarySpecialities.types.request]: () => ({
      isLoading: true,
      doctorSecondarySpecialitySuccess: false,
      error: false,
    }),
    [secondarySpecialities.types.success]: (_, { payload }: Counts) => ({
      isLoading: false,
      doctorSecondarySpecialitySuccess: true,
      secondarySpecialities: payload,
    }),
    // The flag is separate, but the error value goes into `doctorSpecialityError`, which the main
    // failure also fills.
    [secondarySpecialities.types.failure]: (_, { error }: Failure) => ({
      isLoading: false,
      doctorSecondarySpecialityError: true,
      doctorSpecialityError: error,
    }),

    [saveSpeciality.types.request]: writing('isLoadingSaveDoctorSpeciality'),
    [saveSecondarySpeciality.types.request]: writing('isLoadingSaveDoctorSpecialitySecondary'),
    [updateSpeciality.types.request]: writing('isLoadingUpdateDoctorSpeciality'),
    [deleteSpeciality.types.request]: writing('isLoadingDeleteDoctorSpeciality'),

    // Stores no payload: it marks success and clears all four write flags, whichever write was
    // running.
    [doctorSpecialitySuccessAction.type]: () => ({ ...succeeded, ...noWrite }),
    // A failure ends the first-fetch state of both lists, even if neither has been loaded.
    [specialityNames.failure]: (_, { error }: Failure) => ({
      ...specialityIdle,
      ...noWrite,
      error: true,
      doctorSpecialityError: error,
      fetchFirstTime: false,
      fetchFirstTimeDoctorCount: false,
    }),
    // Clears the outcome but keeps the loaded lists and both first-fetch flags.
    [specialityNames.toggle]: () => ({
      ...specialityIdle,
      ...noWrite,
      doctorSecondarySpecialitySuccess: false,
      doctorSpecialityError: null,
    }),
  },
});

/**
 * Both roles pass the same base name, `imageUpload`.
 */
const upload = (operation: Parameters<typeof outcomeOf>[0]) =>
  outcomeOf(operation, 'imageUpload', { fetchFirstTime: false });
/**
 * Gives the extra state of an upload slice. Each slice passes its own toggle, so cropping a
 * patient's image does not flip the doctor's flag.
 */
const cropping = (toggle: { type: string }) => ({
  initial: { imageCroppingStatus: false },
  on: {
    // The next value depends on the held one: false becomes true, and a second toggle brings back
    // false. An action sent twice by mistake therefore cancels itself.
    [toggle.type]: (state: { imageCroppingStatus: boolean }) => ({
      imageCroppingStatus: !state.imageCroppingStatus,
    }),
  },
});

export const UploadPatientImageReducer = requestSlice(
  [upload(patientImageUpload)],
  cropping(togglePatientProfileImageCroppingStatus),
);
export const UploadDoctorPersonalProfileImageReducer = requestSlice(
  [upload(doctorImageUpload)],
  cropping(toggleDoctorPersonalProfileImageCroppingStatus),
);
export const PatientProfileImageRemoveReducer = requestSlice([
  outcomeOf(patientImageRemove, 'patientProfileImageRemove', { fetchFirstTime: false }),
]);
/**
 * Only the error field is given another name here.
 */
export const DoctorPersonalProfileImageRemoveReducer = requestSlice([
  outcomeOf(doctorImageRemove, 'doctorPersonalProfileImageRemove', {
    fields: { error: 'doctorPersonalProfileImageRemoveErrorStatus' },
    fetchFirstTime: false,
  }),
]);
