/** Reads the fields of each kind of health record from a request. */
import type { RecordKind, RecordRequests } from '@/records';
import * as input from '../http/input';
import { found, invalid } from '../refusals';
import * as lists from '../seeds/recordChoices';
import type { Choice } from './HealthRecord';
import type { Patient, State } from './State';

type Body = Record<string, unknown>;

/**
 * The value goes through input.text twice, once for the comparison and once for the result, so the
 * caller gets the same text that was tested.
 */
function filled(value: unknown) {
  if (input.text(value) === '') throw invalid();
  return input.text(value);
}

/**
 * Adds midnight to a bare date so that the date-time reader can check it and give a value that can
 * be compared.
 */
const startOf = (date: unknown) => input.dateTime(`${input.text(date)} 00:00:00`);

/**
 * The parsed time is dropped: startOf is called only for its check, and the record keeps the date
 * as text.
 */
function day(value: unknown) {
  startOf(value);
  return input.text(value);
}

function period({ startDate, endDate }: Body) {
  // A null or absent end date skips the comparison, and an end on the start day passes, since only
  // an earlier one is refused.
  if (endDate != null && startOf(endDate) < startOf(startDate)) throw invalid();
  return { startDate: day(startDate), endDate: input.optional(endDate, day) };
}

/**
 * Keeps nothing of the sent choice but its id, which must be one of the list's.
 */
const chosen = (list: Choice[], value: unknown) => ({
  id: input.oneOf(list.map(({ id }) => id))(input.record(value).id),
});

/**
 * The mapped type demands a reader for each RecordKind, so a new kind does not compile until it
 * has one here.
 */
export const recordDetails: {
  [Kind in RecordKind]: (body: Body, patient: Patient, state: State) => RecordRequests[Kind];
} = {
  patientCondition: (body) => ({ name: filled(body.name), comments: filled(body.comments), ...period(body) }),

  labs(body) {
    const taken = input.list(body.patientLabTypeSpecimenDTO, (entry) => ({
      labTypeSpecimen: chosen(lists.specimens, input.record(entry).labTypeSpecimen),
    }));
    // An empty specimen list means that the patient typed the test instead, so both free texts
    // become required. With a listed specimen they are stored as null, even if the request sent
    // them.
    const isOther = taken.length === 0;
    return {
      patientLabTypeSpecimenDTO: taken,
      nameOther: isOther ? filled(body.nameOther) : null,
      specimenTypeOther: isOther ? filled(body.specimenTypeOther) : null,
      description: filled(body.description),
      dateRecorded: day(body.dateRecorded),
    };
  },

  medicalReport: (body) => ({
    issuedBy: filled(body.issuedBy),
    comments: filled(body.comments),
    dateIssued: day(body.dateIssued),
  }),

  medication: (body) => ({
    name: filled(body.name),
    strength: filled(body.strength),
    doctorDirections: filled(body.doctorDirections),
    route: chosen(lists.medicationRoutes, body.route),
    frequency: chosen(lists.medicationFrequencies, body.frequency),
    ...period(body),
  }),

  procedures(body) {
    // Read first, because its id decides whether nameOther is required or stored as null.
    const name = chosen(lists.procedureNames, body.name);
    return {
      name,
      nameOther: name.id === lists.OTHER_ID ? filled(body.nameOther) : null,
      type: chosen(lists.procedureTypes, body.type),
      location: chosen(lists.procedureLocations, body.location),
      description: filled(body.description),
      dateRecorded: day(body.dateRecorded),
    };
  },

  patientGenericHealthRecord: (body, patient, state) => ({
    name: filled(body.name),
    description: filled(body.description),
    appointment: input.optional(body.appointment, (value) => {
      const wanted = input.wholeNumber(input.record(value).appointmentId);
      // The appointment must be this patient's own. Another patient's id finds nothing and gets
      // the same answer as an id that does not exist.
      const own = state.appointments.find((each) => each.id === wanted && each.patient === patient);
      return { appointmentId: found(own).id };
    }),
  }),
};
