/*
 * Serves the appointment lists and single appointments to patients and doctors, and a patient's
 * details to his doctor. The plain lists go through `listOf`, which takes the caller's
 * appointments, keeps those that pass a `Test`, sorts them by an `Order` and turns them into
 * views. The paginated route does the same steps itself, because it also sorts each appointment
 * into one of three lists and cuts the result into pages. Nothing here changes an appointment.
 */
import { signedIn, signedInDoctor, signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { pageOf } from '../http/pageOf';
import { resource, type Call } from '../http/resource';
import {
  appointmentsOf,
  isChatOpen,
  isPendingOrApproved,
  ownAppointment,
  ownPatient,
  Status,
} from '../model/appointments';
import { answersTo } from '../model/people';
import type { Appointment, Person } from '../model/State';
import { HOUR, startOfLibyanDay } from '../model/time';
import { appointmentView, patientView } from '../views/appointmentView';

export const appointments = resource({
  'GET /api/appointment/all/paginated': 'signed in',
  'GET /api/appointment/patient/view': 'patient',
  'GET /api/appointment/patient/upcoming': 'patient',
  'GET /api/appointment/patient/comingDay/:start/:end': 'patient',
  'GET /api/appointment/patient/view/:id': 'signed in',
  'GET /api/appointment/doctor/view': 'doctor',
  'GET /api/appointment/doctor/comingDay/:start/:end': 'doctor',
  'GET /api/appointment/previous/confirmed/patient/:id': 'doctor',
  'GET /api/patient/get/:id': 'doctor',
});

type Test = (appointment: Appointment) => boolean;
type Order = (a: Appointment, b: Appointment) => number;

/**
 * When two bookings have the same time, the first difference is 0 and the higher id decides, so
 * the order stays the same from call to call.
 */
const lastBookedFirst: Order = (a, b) => b.createdAt - a.createdAt || b.id - a.id;
const soonestFirst: Order = (a, b) => a.start - b.start || a.id - b.id;
/**
 * Swapping the arguments reverses the tie-break by id too, so this is the exact mirror of
 * `soonestFirst`.
 */
const latestFirst: Order = (a, b) => soonestFirst(b, a);

/**
 * `filter` makes a new array, so the sort doesn't reorder the one that `appointmentsOf` returned.
 * Keep the filter even when everything passes.
 */
const listOf = (c: Call, person: Person, order: Order, keep: Test = () => true) =>
  c.json(
    appointmentsOf(c.var.state, person)
      .filter(keep)
      .sort(order)
      .map((appointment) => appointmentView(c, appointment)),
  );

/**
 * Without a value every appointment passes. The value is lowercased first, so "Clinic" works,
 * while a word other than the two is refused and not ignored.
 */
function isAt(value: string | undefined): Test {
  const place = input.optional(value?.toLowerCase(), input.oneOf(['clinic', 'online']));
  return ({ clinic }) => !place || place === (clinic ? 'clinic' : 'online');
}

/**
 * Both ends are inclusive, and partial overlap is enough: for a span from 10:00 to 11:00, a visit
 * from 09:30 to 10:00 is still included. The dates are parsed once, before the filtering starts.
 */
function overlapsSpan(c: Call): Test {
  const [from, until] = [input.dateTime(c.req.param('start')), input.dateTime(c.req.param('end'))];
  return ({ start, end }) => start <= until && from <= end;
}

/**
 * Goes by the end, so a visit that is under way still counts as upcoming. This is wider than the
 * list of the same name in `listFor`, which goes by the start.
 */
const isUpcoming: Test = (appointment) =>
  (isPendingOrApproved(appointment) && appointment.end > Date.now()) ||
  (appointment.modes.chatOnly && isChatOpen(appointment));

/** An appointment this close counts as today's, so that it stays in today's list even around midnight. */
const AROUND_NOW = 4 * HOUR;
/**
 * The order matters if a query sets several of these to true: the first one found here wins.
 */
const LISTS = ['isTodayAndChatOnly', 'isUpcoming', 'isPrevious'] as const;

/** The one list that shows an appointment. */
function listFor(appointment: Appointment): (typeof LISTS)[number] {
  const { start, status, modes } = appointment;
  const now = Date.now();
  // At 23:00, a visit at 01:00 falls on the next day but is two hours away, so it counts as
  // today's. One at 05:00 is six hours away and doesn't.
  const isToday = startOfLibyanDay(start) === startOfLibyanDay(now) || Math.abs(start - now) <= AROUND_NOW;
  // A chat-only appointment that is pending or still open stays in this list whatever its date.
  if (isToday || (modes.chatOnly && (status === Status.PENDING || isChatOpen(appointment)))) {
    return 'isTodayAndChatOnly';
  }
  return start > now ? 'isUpcoming' : 'isPrevious';
}

/**
 * Reads the query once and returns a test that needs every given filter to match. A missing filter
 * is null, and the status has to be compared with null because 0 is a real status. An appointment
 * without a speciality fails any speciality filter.
 */
function filterOf(query: Record<string, string>): Test {
  const isAtPlace = isAt(query.appointmentType);
  const status = input.optional(query.appointmentStatus, input.wholeNumber);
  const specialityId = input.optional(query.specialityID, input.wholeNumber);
  return (appointment) =>
    isAtPlace(appointment) &&
    (status === null || appointment.status === status) &&
    (specialityId === null || appointment.speciality?.id === specialityId) &&
    answersTo(appointment.doctor, query.doctorName) &&
    answersTo(appointment.patient, query.patientName);
}

appointments.get('/api/appointment/all/paginated', (c) => {
  const list = LISTS.find((name) => c.req.query(name) === 'true');
  // Without a list name all appointments match, and they come latest first like the previous ones.
  const matches = appointmentsOf(c.var.state, signedIn(c))
    .filter((appointment) => !list || listFor(appointment) === list)
    .filter(filterOf(c.req.query()))
    .sort(list && list !== 'isPrevious' ? soonestFirst : latestFirst);
  return c.json(pageOf(c, matches, (appointment) => appointmentView(c, appointment)));
});

appointments.get('/api/appointment/patient/view', (c) =>
  listOf(c, signedInPatient(c), lastBookedFirst, isAt(c.req.query('filter'))),
);

appointments.get('/api/appointment/patient/upcoming', (c) =>
  listOf(c, signedInPatient(c), lastBookedFirst, isUpcoming),
);

appointments.get('/api/appointment/patient/comingDay/:start/:end', (c) =>
  listOf(c, signedInPatient(c), soonestFirst, overlapsSpan(c)),
);

appointments.get('/api/appointment/patient/view/:id', (c) =>
  c.json(appointmentView(c, ownAppointment(c.var.state, signedIn(c), input.wholeNumber(c.req.param('id'))))),
);

appointments.get('/api/appointment/doctor/view', (c) => listOf(c, signedInDoctor(c), soonestFirst));

appointments.get('/api/appointment/doctor/comingDay/:start/:end', (c) =>
  listOf(c, signedInDoctor(c), soonestFirst, overlapsSpan(c)),
);

/**
 * The lookup takes the doctor as well as the id, so both routes below refuse a patient who isn't
 * his.
 */
const namedPatient = (c: Call) =>
  ownPatient(c.var.state, signedInDoctor(c), input.wholeNumber(c.req.param('id')));

appointments.get('/api/patient/get/:id', (c) => c.json(patientView(c, namedPatient(c))));

// The list starts from all the patient's appointments, including those with other doctors, so the
// test has to narrow it to the caller's own conducted visits.
appointments.get('/api/appointment/previous/confirmed/patient/:id', (c) =>
  listOf(
    c,
    namedPatient(c),
    latestFirst,
    ({ doctor, status }) =>
      doctor === c.var.caller && (status === Status.CONDUCTED || status === Status.INSTANT_CONDUCTED),
  ),
);
