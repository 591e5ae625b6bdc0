import { readBack } from '@/features/appointments/state/appointmentRequests';
import { answerWith, ApiClient, Endpoints, usableList } from '@/foundation/api';
import { notSignedIn, operation, readOperation, requestSlice } from '@/foundation/request';
import type { AddLabRequisitionRequest, AddLabToCategoryRequest, Lab, LabCategory } from '@/records';
import { labsOf } from './labsOf';

const withLabs = <Node extends { labs: unknown[] }>(nodes: Node[]): Node[] =>
  usableList(nodes).map((node) => ({ ...node, labs: usableList(node.labs ?? []) }));

export const labCatalogue = readOperation({
  type: 'GET_LAB_DATA',
  field: 'labData',
  failureIn: 'payload',
  async run() {
    const answer = await ApiClient.getRequestData<LabCategory[]>(Endpoints.APPOINTMENT_LAB_REQUISITION_URL);
    if (answer === notSignedIn) return answer;
    return withLabs(answer).map((category) => ({ ...category, labs: withLabs(category.labs) }));
  },
});

const order = (request: AddLabRequisitionRequest) =>
  ApiClient.postRequestData(Endpoints.ADD_LAB_REQUISITION_URL, JSON.stringify(request));

/** It replaces the whole order. `openedLabIds` are those that were ordered when the doctor began to choose. */
type Requisition = AddLabRequisitionRequest & { openedLabIds?: number[] };

export const addLabRequisition = operation({
  type: 'ADD_LAB_REQUISITION',
  async run({ openedLabIds, ...request }: Requisition) {
    if (!openedLabIds) return order(request);
    const { appointmentLabDTOs } = await readBack(request);
    const now = (appointmentLabDTOs ?? []).flatMap(labsOf).flatMap(({ id }) => id ?? []);
    const chosen = request.labIds;
    // A lab that was ordered elsewhere meanwhile was never this doctor's to take away.
    const kept = now.filter((id) => chosen.includes(id) || !openedLabIds.includes(id));
    const added = chosen.filter((id) => !openedLabIds.includes(id));
    return order({ ...request, labIds: [...new Set([...kept, ...added])] });
  },
});

export const addLabToCategory = operation({
  type: 'ADD_LAB_TO_CATEGORY',
  run: async (request: AddLabToCategoryRequest) =>
    answerWith<Lab>(
      'id',
      await ApiClient.postRequestData(Endpoints.ADD_LAB_TO_CATEGORY_URL, JSON.stringify(request)),
    ),
});

export const GetLabDataReducer = requestSlice([labCatalogue]);
