import { ApiClient, Endpoints, settled } from '@/foundation/api';
import { changedMeanwhile, isConflict, operation } from '@/foundation/request';
import type { InstantProblemDetailsRequest } from '@/records';
import { askForStay } from './askForStay';

interface Change {
  data: InstantProblemDetailsRequest;
  /** The stored text that the patient saw while writing. A newer one is not replaced unread. */
  over?: string;
}

export const problemDescriptionChange = operation({
  type: 'CHANGE_PROBLEM_DESCRIPTION_INSTANT_APPOINTMENT',
  async run({ data, over }: Change) {
    const read = async () => (await askForStay(data.channel_name)).problemDetails;
    const now = over === undefined ? undefined : await read();
    if (now !== undefined && isConflict(data.problem_details, over, now)) throw changedMeanwhile(now);
    return settled<unknown>(
      ApiClient.putRequestData(Endpoints.CHANGE_PROBLEM_DESCRIPTION_URL, JSON.stringify(data)),
      async () => (await read()) === data.problem_details || undefined,
    );
  },
});
