/*
 * Defines actions that send no request and just set fields in the slices, which listen for them by
 * type.
 */
import { localAction } from '@/foundation/request';

/** Whether a search was typed. */
export const searchFlags = {
  setSearchToTrueByClinicId: localAction('SET_SEARCH_TO_TRUE_BY_CLINICID'),
  setSearchToFalseByClinicId: localAction('SET_SEARCH_TO_FALSE_BY_CLINICID'),
  setSearchToTrueBySpecialityId: localAction('SET_SEARCH_TO_TRUE_BY_SPECIALITY_ID'),
  setSearchToFalseBySpecialityId: localAction('SET_SEARCH_TO_FALSE_BY_SPECIALITY_ID'),
  setSearchToTrue: localAction('SET_SEARCH_TO_TRUE'),
  setSearchToFalse: localAction('SET_SEARCH_TO_FALSE'),
};

/**
 * Puts the flags for new clinics back to rest, without emptying the list.
 */
export const updateNewClinicsToggle = localAction('UPDATE_NEW_CLINICS_SUCCESS_OR_ERROR_TOGGLE');
