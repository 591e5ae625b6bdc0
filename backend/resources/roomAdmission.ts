/*
 * Decides who may join a doctor's room channel and signs the admission. The handler reads a form
 * or JSON body, checks that the claimed identity is the session's own, and finds the doctor from
 * the channel name. A doctor then opens the room if need be, while a patient is admitted with the
 * order and problem details from the body. The signature comes last, so a refusal in any earlier
 * step leaves the caller without one.
 */
import type { InstantMemberInfo } from '@/records';
import { signedIn } from '../http/caller';
import * as input from '../http/input';
import { resource, type Call } from '../http/resource';
import { doctorOfChannel } from '../http/roomChannel';
import { DoctorKind } from '../model/doctors';
import { newRoom, roomOf } from '../model/instantRooms';
import { admitPatient } from '../model/instantStays';
import { toCents } from '../model/money';
import { sign } from '../model/roomSignature';
import type { Doctor, State } from '../model/State';
import { PayingMethod } from '../model/wallet';
import { invalid, Refusal } from '../refusals';

export const roomAdmission = resource({ 'POST /api/instantAppointment/auth': 'signed in' });

/**
 * The fees on offer are 0 and the tens from 10 to 150: index 0 gives 10 and index 14 gives 150.
 */
const FEES = [0, ...Array.from({ length: 15 }, (_, index) => 10 * (index + 1))];
const { REAL, PROMOTIONAL, BOTH } = PayingMethod;

/** Reads the body. The app sends a form, in which every value is text, and tests send JSON. */
async function formOrJson(c: Call) {
  const body = await c.req.text();
  // An opening brace decides for JSON, so it must be the very first character. If a form repeats a
  // field, the last value counts.
  if (!body.startsWith('{')) return Object.fromEntries(new URLSearchParams(body)) as Record<string, unknown>;
  return jsonIn(body);
}

function jsonIn(text: string) {
  try {
    // The record check stands inside the try as well, so text that parses but is no record ends in
    // the same refusal as broken JSON.
    return input.record(JSON.parse(text));
  } catch {
    throw invalid();
  }
}

/** Opens the doctor's room. One that is open already stays as it is, whatever the app sends when it connects again. */
function openRoom(state: State, doctor: Doctor, body: Record<string, unknown>) {
  // Returning before the fee and the end time are read lets a doctor connect again even when those
  // values are stale or missing.
  if (roomOf(state, doctor)) return;
  if (!doctor.public || doctor.type === DoctorKind.CLINIC) {
    throw new Refusal('wrong_status', {
      en: 'Only doctors who consult online can open a room.',
      ar: 'فتح الغرفة متاح للأطباء الذين يقدمون استشارات عن بُعد فقط.',
    });
  }
  const fee = toCents(input.oneOf(FEES)(body.fee));
  const end = input.dateTime(body.room_end_time);
  if (end <= Date.now()) throw invalid('The end time has passed.', 'وقت الانتهاء قد مضى.');
  state.instantRooms.open.push(newRoom({ doctor, fee, end }));
}

function admissionIn(body: Record<string, unknown>) {
  // String() lets the JSON value true and the form text 'true' pass alike. A missing field becomes
  // 'undefined', which is not in the list.
  const isNew = input.oneOf(['true', 'false'])(String(body.is_new_appointment)) === 'true';
  // promoMeta is JSON text within a field, so it is parsed a second time. That is why platform is
  // compared with numbers even when the body is a form.
  const { promoCode, platform } = jsonIn(input.text(body.promoMeta));
  return {
    isNew,
    problemDetails: input.optional(body.problem_details, input.text) ?? '',
    order: {
      method: input.oneOf([REAL, PROMOTIONAL, BOTH])(body.appointment_paying_method),
      promoCode: input.optional(promoCode, input.text),
      platform: input.oneOf([1, 2])(platform),
    },
  };
}

roomAdmission.post('/api/instantAppointment/auth', async (c) => {
  const { state } = c.var;
  const caller = signedIn(c);
  const body = await formOrJson(c);
  const userType = input.oneOf(['patient', 'doctor'])(body.user_type);
  const socketId = input.text(body.socket_id);
  // Digits, one dot and digits are required: '12.345' passes, while '12' or '12.' does not.
  if (!/^\d+\.\d+$/.test(socketId)) throw invalid();
  const isCallers =
    input.wholeNumber(body.id) === caller.id && caller.role === `ROLE_${userType.toUpperCase()}`;
  const doctor = doctorOfChannel(state, body.channel_name);
  // A doctor may enter only the channel that leads to himself, compared as the same object in the
  // state. A patient may ask for any doctor's channel.
  if (!isCallers || (caller.role === 'ROLE_DOCTOR' && caller !== doctor)) {
    throw new Refusal('forbidden', { en: 'This room is not yours.', ar: 'هذه الغرفة ليست لك.' });
  }
  if (caller.role === 'ROLE_DOCTOR') openRoom(state, caller, body);
  else admitPatient(state, caller, doctor, admissionIn(body));

  const info: InstantMemberInfo = { userId: caller.id, user_type: userType };
  // The same string is signed and sent back as channel_data, so it must be built once. The type in
  // front keeps a patient and a doctor with equal numbers apart, as in 'patient-7' and 'doctor-7'.
  const member = JSON.stringify({ user_id: `${userType}-${caller.id}`, user_info: info });
  return c.json({ auth: sign(socketId, input.text(body.channel_name), member), channel_data: member });
});
