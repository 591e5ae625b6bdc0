import { readBack, type AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { answerWith, ApiClient, Endpoints, settled, usableList } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { searchable } from '@/foundation/format/searchable';
import { notSignedIn, onceOnly, operation, readOperation, requestSlice } from '@/foundation/request';
import type {
  AddLabRequisitionRequest,
  AddLabToCategoryRequest,
  AppointmentLabEntry,
  AppointmentLabMeta,
  Lab,
  LabCategory,
} from '@/records';
import { diagnosticName, labsOf } from './labsOf';

const withLabs = <Node extends { labs: unknown[] }>(nodes: Node[]): Node[] =>
  usableList(nodes).map((node) => ({ ...node, labs: usableList(node.labs ?? []) }));

async function readCatalogue() {
  const answer = await ApiClient.getRequestData<LabCategory[]>(Endpoints.APPOINTMENT_LAB_REQUISITION_URL);
  if (answer === notSignedIn) return answer;
  return withLabs(answer).map((category) => ({ ...category, labs: withLabs(category.labs) }));
}

export const labCatalogue = readOperation({
  type: 'GET_LAB_DATA',
  field: 'labData',
  failureIn: 'payload',
  run: readCatalogue,
});

const order = (request: AddLabRequisitionRequest) =>
  ApiClient.postRequestData(Endpoints.ADD_LAB_REQUISITION_URL, JSON.stringify(request));

const orderedFor = async (appointment: AboutAppointment) =>
  ((await readBack(appointment)).appointmentLabDTOs ?? []).flatMap(labsOf);

const idsOf = (labs: AppointmentLabEntry[]) => labs.flatMap(({ id }) => id ?? []);

/** Compares loosely, since the server may have trimmed the name. */
const isTypedIn = (labs: AppointmentLabEntry[]) => (meta: AppointmentLabMeta) =>
  labs.some(({ name }) => searchable(name) === searchable(diagnosticName(meta)));

/**
 * The server replaces the whole order by what it gets. Where the doctor's own changes are given too, they are
 * applied to the newest order, so that nothing is lost that was ordered meanwhile.
 */
type Requisition = AddLabRequisitionRequest & Partial<Record<'addedLabIds' | 'removedLabIds', number[]>>;

export const addLabRequisition = operation({
  type: 'ADD_LAB_REQUISITION',
  async run({ addedLabIds, removedLabIds = [], ...request }: Requisition) {
    if (!addedLabIds) return order(request);
    const kept = (await orderedFor(request)).filter(({ id }) => !id || !removedLabIds.includes(id));
    const labIds = [...new Set([...idsOf(kept), ...addedLabIds])];
    // An earlier try whose answer was lost may have ordered the typed diagnostics already.
    const typed = request.appointmentLabMetas.filter((meta) => !isTypedIn(kept)(meta));
    const otherDiagnosticId = typed.length > 0 ? 1 : 0;
    return settled<unknown>(
      order({ ...request, labIds, appointmentLabMetas: typed, otherDiagnosticId }),
      async () => {
        const now = await orderedFor(request);
        const isOrdered =
          now.length === labIds.length + typed.length &&
          labIds.every((id) => idsOf(now).includes(id)) &&
          typed.every(isTypedIn(now));
        return isOrdered || undefined;
      },
    );
  },
});

const addLabOnce = onceOnly<AddLabToCategoryRequest, Lab>({
  name: 'lab',
  about: ({ category, name }) => `${category.id} ${name}`,
  send: async (request) =>
    answerWith<Lab>(
      'id',
      await ApiClient.postRequestData(Endpoints.ADD_LAB_TO_CATEGORY_URL, JSON.stringify(request)),
    ),
  async readBack([first]) {
    const catalogue = await readCatalogue();
    if (catalogue === notSignedIn) throw UNREADABLE_ANSWER;
    const { category, name } = first!.request;
    const group = catalogue.flatMap(({ labs }) => labs).find(({ id }) => id === category.id);
    return group?.labs.find((lab) => searchable(lab.name) === searchable(name));
  },
});

export const addLabToCategory = operation({ type: 'ADD_LAB_TO_CATEGORY', run: addLabOnce.run });

export const GetLabDataReducer = requestSlice([labCatalogue]);
