import { answerWith, ApiClient, Endpoints, usableList } from '@/foundation/api';
import { notSignedIn, operation, readOperation, requestSlice } from '@/foundation/request';
import type { AddLabRequisitionRequest, AddLabToCategoryRequest, Lab, LabCategory } from '@/records';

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

export const addLabRequisition = operation({
  type: 'ADD_LAB_REQUISITION',
  run: (request: AddLabRequisitionRequest) =>
    ApiClient.postRequestData(Endpoints.ADD_LAB_REQUISITION_URL, JSON.stringify(request)),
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
