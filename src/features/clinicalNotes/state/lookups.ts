import { ApiClient, Endpoints, usableList } from '@/foundation/api';
import { notSignedIn, readOperation, requestSlice } from '@/foundation/request';
import type { MedicationDurations, MedicationFrequencies, MedicationRoute, NamedBoth } from '@/records';
import {
  brandChoice,
  frequencyChoice,
  namedChoice,
  routeChoice,
  type PrescriptionLookupItem,
} from './choices';

const lookUp =
  <Answer, Lists>(url: string, listsOf: (answer: Answer) => Lists) =>
  async (): Promise<Lists | typeof notSignedIn> => {
    const answer = await ApiClient.getRequestData<Answer>(url);
    return answer === notSignedIn ? notSignedIn : listsOf(answer);
  };

const choicesOf = <Entry>(entries: Entry[], choiceOf: (entry: Entry) => PrescriptionLookupItem) =>
  usableList(entries).map((entry) => choiceOf(entry));

export const brandNames = readOperation({
  type: 'GET_PRESCRIPTION_BRAND_NAMES',
  field: 'prescriptionBrandNames',
  run: lookUp(Endpoints.GET_PRESCRIPTION_BRAND_NAMES_URL, (all: NamedBoth[]) => choicesOf(all, brandChoice)),
});

export const routes = readOperation({
  type: 'GET_PRESCRIPTION_ROUTES',
  field: 'prescriptionRoutes',
  run: lookUp(Endpoints.GET_PRESCRIPTION_ROUTES_URL, (all: MedicationRoute[]) => choicesOf(all, routeChoice)),
});

export const frequencies = readOperation({
  type: 'GET_PRESCRIPTION_FREQUENCIES',
  field: 'frequencyLists',
  spreadsAnswer: true,
  run: lookUp(Endpoints.GET_PRESCRIPTION_FREQUENCIES_URL, (answer: MedicationFrequencies) => ({
    prescriptionFrequencies: choicesOf(answer.frequencies, frequencyChoice),
    frequencyUnits: choicesOf(answer.frequencyUnits, namedChoice),
  })),
});

export const durations = readOperation({
  type: 'GET_PRESCRIPTION_DURATIONS',
  field: 'durationLists',
  spreadsAnswer: true,
  run: lookUp(Endpoints.GET_PRESCRIPTION_DURATIONS_URL, (answer: MedicationDurations) => ({
    prescriptionDuration: choicesOf(answer.durations, namedChoice),
    durationUnits: choicesOf(answer.durationUnits, (unit) => ({
      ...namedChoice(unit),
      isArabic: !!unit.arabicOnly,
    })),
  })),
});

export const DoctorAddPrescriptionReducer = requestSlice([brandNames, routes, frequencies, durations]);
