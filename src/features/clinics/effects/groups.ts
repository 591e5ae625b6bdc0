/*
 * Gathers the sagas for clinic searches and memberships into one list.
 */
import { clinicSearchesSaga } from './clinicSearches';
import { membershipsSaga } from './memberships';

export const clinicsGroups = [clinicSearchesSaga, membershipsSaga];
