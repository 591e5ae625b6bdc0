import { clinicSearchesSaga } from './clinicSearches';

export const clinicsGroups = [clinicSearchesSaga];
