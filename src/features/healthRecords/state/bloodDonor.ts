import { patient } from '@/features/profiles/state/ownProfile';
import { ApiClient, Endpoints, pathOf, settled } from '@/foundation/api';
import { operation } from '@/foundation/request';

export const bloodDonor = operation({
  type: 'BLOOD_DONOR_STATUS_UPDATE',
  run: (isDonor: boolean) =>
    settled<unknown>(
      ApiClient.putRequestData(Endpoints.UPDATE_BLOOD_DONOR_STATUS_URL + pathOf(isDonor)),
      async () => !!(await patient.readBack()).bloodDonor === isDonor || undefined,
    ),
});
