/** The lists from which a patient chooses in the forms, in the server's order. */
import { ApiClient, Endpoints, pathOf, usableList } from '@/foundation/api';
import { notSignedIn, readOperation, requestSlice } from '@/foundation/request';
import type { LabTypeSpecimen, NameOption, TextOption } from '@/records';
import type { LookupOption } from './types';

async function readOptions<Entry, Option>(url: string, optionOf: (entry: Entry) => Option) {
  const entries = usableList(await ApiClient.getRequestData<Entry[]>(url));
  return entries === notSignedIn ? notSignedIn : entries.map(optionOf);
}

const option = (id: number, text?: string | null): LookupOption => ({
  id,
  value: text ?? '',
  label: text ?? '',
});
const byName = (url: string) => () => readOptions(url, ({ id, name }: NameOption) => option(id, name));
const byText = (url: string) => () => readOptions(url, ({ id, text }: TextOption) => option(id, text));

export const labTypes = readOperation({
  type: 'GET_LAB_TYPES',
  field: 'labTypes',
  run: byName(Endpoints.GET_LAB_TYPES_URL),
});

/** The specimens of the lab type with this id. */
export const labSpecimenTypes = readOperation({
  type: 'GET_LAB_SPECIMEN_TYPES',
  field: 'labSpecimenTypes',
  run: ({ id }: { id: number }) =>
    readOptions(Endpoints.GET_LAB_SPECIMEN_TYPES_URL + pathOf(id, 'specimens'), (entry: LabTypeSpecimen) => ({
      ...option(entry.id, entry.labSpecimen?.name),
      orignal: entry,
    })),
});

export const procedureNames = readOperation({
  type: 'GET_PROCEDURE_NAMES',
  field: 'procedureNames',
  run: byText(Endpoints.GET_PROCEDURE_NAMES_URL),
});

export const procedureLocations = readOperation({
  type: 'GET_PROCEDURE_LOCATIONS',
  field: 'procedureLocations',
  run: byText(Endpoints.GET_PROCEDURE_LOCATIONS_URL),
});

export const procedureTypes = readOperation({
  type: 'GET_PROCEDURE_TYPES',
  field: 'procedureTypes',
  run: byText(Endpoints.GET_PROCEDURE_TYPES_URL),
});

export const medicationRoutes = readOperation({
  type: 'GET_MEDICATION_ROUTES',
  field: 'medicationRoutes',
  run: byName(Endpoints.GET_MEDICATION_ROUTES_URL),
});

export const medicationFrequencies = readOperation({
  type: 'GET_MEDICATION_FREQUENCIES',
  field: 'medicationFrequencies',
  run: byName(Endpoints.GET_MEDICATION_FREQUENCIES_URL),
});

export const DataForAddingHealthRecordsReducer = requestSlice([
  labTypes,
  labSpecimenTypes,
  procedureNames,
  procedureLocations,
  procedureTypes,
  medicationRoutes,
  medicationFrequencies,
]);
