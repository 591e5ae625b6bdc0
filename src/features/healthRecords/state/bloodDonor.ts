import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';

export const bloodDonor = operation({
  type: 'BLOOD_DONOR_STATUS_UPDATE',
  field: 'bloodDonorStatus',
  fetchFirstTime: false,
  run: (isDonor: boolean) =>
    ApiClient.putRequestData(Endpoints.UPDATE_BLOOD_DONOR_STATUS_URL + pathOf(isDonor)),
});

export const BloodDonorReducer = requestSlice([bloodDonor]);
