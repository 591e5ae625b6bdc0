import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { operation } from '@/foundation/request';

export const bloodDonor = operation({
  type: 'BLOOD_DONOR_STATUS_UPDATE',
  run: (isDonor: boolean) =>
    ApiClient.putRequestData(Endpoints.UPDATE_BLOOD_DONOR_STATUS_URL + pathOf(isDonor)),
});
