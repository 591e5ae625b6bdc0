import { ApiClient, Endpoints } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { InstantProblemDetailsRequest } from '@/records';

export const problemDescriptionChange = operation({
  type: 'CHANGE_PROBLEM_DESCRIPTION_INSTANT_APPOINTMENT',
  run: ({ data }: { data: InstantProblemDetailsRequest }) =>
    ApiClient.putRequestData(Endpoints.CHANGE_PROBLEM_DESCRIPTION_URL, JSON.stringify(data)),
});
