/*
 * Lists a doctor's free slots in a given span, open to anybody. The handler picks the doctor's
 * online or clinic windows, has them cut into slots, drops those that are too early or not free,
 * and converts the rest for the client.
 */
import type { LangKey, PatientAvailabilitySlot } from '@/records';
import * as input from '../http/input';
import { resource } from '../http/resource';
import { doctorWithPage, onlineWindows } from '../model/doctors';
import { toDollars } from '../model/money';
import { freeTimeOf, slotsOf, type Slot } from '../model/slots';
import { toServerTime } from '../model/time';

export const availabilities = resource({
  'GET /api/availability/public/patient/view/:doctorId/:start/:end': 'anybody',
});

/**
 * An online window has no clinic, so the four clinic fields are undefined and vanish from the
 * JSON.
 */
const slotView = (
  { id, start, end, window: { fee, clinic } }: Slot,
  language: LangKey,
): PatientAvailabilitySlot => ({
  availabilityId: id,
  startDateTime: toServerTime(start),
  endDateTime: toServerTime(end),
  fee: toDollars(fee),
  clinicId: clinic?.id,
  clinicName: clinic?.name[language],
  clinicPhone: clinic?.phone,
  clinicSubscriptionType: clinic?.subscription,
});

availabilities.get('/api/availability/public/patient/view/:doctorId/:start/:end', (c) => {
  const { state, language } = c.var;
  const doctor = doctorWithPage(state, input.wholeNumber(c.req.param('doctorId')));
  const from = input.dateTime(c.req.param('start'));
  const clinicId = input.optional(c.req.query('clinicId'), input.wholeNumber);
  // Without a `clinicId` each clinic is compared with itself, so all clinic windows pass; with 1,
  // only those of clinic 1 do. Without the clinic filter, `clinicId` has no effect.
  const windows =
    c.req.query('filter') === 'clinic'
      ? doctor.windows.filter(({ clinic }) => clinic && (clinicId ?? clinic.id) === clinic.id)
      : onlineWindows(doctor);
  // `slotsOf` is given only the end of the span, so the earlier slots have to be removed here; one
  // that starts exactly at `from` stays. `freeTimeOf` is called once and returns the test that is
  // then applied to each slot.
  return c.json(
    slotsOf(windows, input.dateTime(c.req.param('end')))
      .filter(({ start }) => start >= from)
      .filter(freeTimeOf(state, doctor))
      .map((slot) => slotView(slot, language)),
  );
});
