/*
 * Reads the clinics page by page, narrowed by the server, and keeps them in the store slice that
 * the clinic search selects from.
 */
import { ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { isRTL } from '@/foundation/i18n';
import { pagedOperation, requestSlice } from '@/foundation/request';
import type { Clinic, PageRecord } from '@/records';

export interface ClinicSearch {
  pageNumber?: number;
  clinicName?: string;
  city?: string;
}

export const clinicDirectory = pagedOperation({
  type: 'GET_ALL_CLINICS',
  names: { reset: 'RESET_ALL_CLINICS' },
  field: 'allClinics',
  pagination: 'allClinicsPagination',
  // The request goes without a sign-in, so guests can search too. If no page is named, page 0 is
  // asked for.
  run: ({ pageNumber = 0, clinicName, city }: ClinicSearch) =>
    ApiClient.getRequestDataWithoutAuth<PageRecord<Clinic>>(
      withQuery(Endpoints.GET_ALL_CLINICS_PAGINATED, {
        langKey: isRTL ? 'ar' : 'en',
        pageNumber,
        clinicName,
        city,
        isAvailable: 1,
      }),
    ),
  idOf: (clinic) => clinic.id,
});

export const GetAllClinicsReducer = requestSlice([clinicDirectory]);
