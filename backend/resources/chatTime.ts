/*
 * Decides how long the chat of an appointment stays open and who pays for more time. A doctor's
 * own extension counts at once. A patient's is charged first and held in `waitingExtension` until
 * the doctor approves it, which pays him his share and sets `chatExtendedAt`, or declines it,
 * which refunds the patient. Either answer clears `waitingExtension`, so a request is answered
 * once. Other routes report whether a chat is open, attach a channel URL and name the support
 * agent.
 */
import { signedIn, signedInDoctor, signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import {
  hasChat,
  isChatOpen,
  isPendingOrApproved,
  isUnpaid,
  ownAppointment,
  Payment,
} from '../model/appointments';
import { channelsOf, supportAgent } from '../model/chats';
import { doctorsShareOf } from '../model/fees';
import type { Appointment, Cents, Person } from '../model/State';
import { LineType, PayingMethod, planPayment, post } from '../model/wallet';
import { found, invalid, Refusal } from '../refusals';
import { doctorView } from '../views/doctorView';

export const chatTime = resource({
  'GET /api/doctor/get/medicalSupport': 'patient',
  'GET /api/appointment/chat/enableStatus': 'signed in',
  'GET /api/appointment/chat/enableStatus/:id': 'signed in',
  'PUT /api/appointment/chat/channelURL': 'doctor',
  'PUT /api/appointment/chat/extension/:id': 'signed in',
  'PUT /api/appointment/chat/extension/approve/:id': 'doctor',
  'PUT /api/appointment/chat/extension/decline/:id': 'doctor',
});

const named = (c: Call, caller: Person, id = c.req.param('id')) =>
  ownAppointment(c.var.state, caller, input.wholeNumber(id));

const wrongStatus = (en: string, ar: string) => new Refusal('wrong_status', { en, ar });

/**
 * Approving and declining both pass through here before any money moves, so a second answer throws
 * instead of paying or refunding twice.
 */
function waitingIn({ waitingExtension }: Appointment) {
  if (waitingExtension) return waitingExtension;
  throw wrongStatus('No extension is waiting for an answer.', 'لا يوجد طلب تمديد ينتظر الرد.');
}

function requireExtendable(appointment: Appointment) {
  if (appointment.waitingExtension)
    throw wrongStatus('An extension is already waiting for an answer.', 'يوجد طلب تمديد ينتظر الرد.');
  // An appointment that is pending or approved but still unpaid is refused even if it has a chat.
  if (!hasChat(appointment) || (isPendingOrApproved(appointment) && isUnpaid(appointment)))
    throw wrongStatus('This chat cannot be extended.', 'لا يمكن تمديد هذه المحادثة.');
}

/**
 * Builds one ledger line for each kind of credit and drops the empty ones: 200 real and 300
 * promotional give two lines, 200 and 0 give one.
 */
const linesOf = (type: (typeof LineType)[keyof typeof LineType], fromReal: Cents, fromPromo: Cents = 0) =>
  [
    { type, amount: fromReal, promo: false },
    { type, amount: fromPromo, promo: true },
  ].filter(({ amount }) => amount > 0);

/** Takes the fee for more chat time from the real credit first, and the rest from the promotional credit. */
function charge(appointment: Appointment) {
  const { account } = appointment.patient;
  // The plan serves only to find the total, with both credits allowed to cover it; the split is
  // worked out below. With a fee of 500 and a real balance of 200, 200 is real and 300
  // promotional.
  const fee = planPayment(account, PayingMethod.BOTH, appointment.price).reduce(
    (sum, { amount }) => sum + amount,
    0,
  );
  const fromReal = Math.min(fee, account.balance);
  // The same two amounts are posted and then remembered, because a later refund has to return each
  // part to the credit it came from.
  post(account, linesOf(LineType.CHAT_EXTENSION, fromReal, fee - fromReal), appointment.id);
  appointment.waitingExtension = { fromReal, fromPromo: fee - fromReal };
  appointment.paymentStatus = Payment.EXTENSION_PAID;
}

chatTime.get('/api/doctor/get/medicalSupport', (c) => {
  signedInPatient(c);
  return c.json(doctorView(c, supportAgent(c.var.state)));
});

chatTime.get('/api/appointment/chat/enableStatus', (c) => c.json(!!signedIn(c)));
chatTime.get('/api/appointment/chat/enableStatus/:id', (c) => c.json(isChatOpen(named(c, signedIn(c)))));

chatTime.put('/api/appointment/chat/channelURL', async (c) => {
  const doctor = signedInDoctor(c);
  const url = await c.req.text();
  // A missing id must become an empty string: undefined would make `named` fall back on the path
  // parameter, which this route does not have.
  const appointment = named(c, doctor, c.req.query('appointmentId') ?? '');
  const channel = channelsOf(c.var.state, doctor).find(({ patient }) => patient === appointment.patient);
  // The URL sent is compared with the channel this doctor already shares with the patient, so a
  // doctor cannot attach another pair's chat.
  if (found(channel).url !== url) throw invalid();
  appointment.chatChannelUrl = url;
  return c.json(DONE);
});

chatTime.put('/api/appointment/chat/extension/:id', (c) => {
  const caller = signedIn(c);
  const appointment = named(c, caller);
  requireExtendable(appointment);
  // The comparison is by object identity, so `signedIn` has to yield the same doctor object that
  // the appointment holds.
  if (caller === appointment.doctor) appointment.chatExtendedAt = Date.now();
  else {
    // The request has to name the REAL method, although `charge` may also draw on promotional
    // credit.
    input.oneOf([PayingMethod.REAL])(c.req.query('appointmentPayingMethod'));
    charge(appointment);
  }
  return c.json(DONE);
});

chatTime.put('/api/appointment/chat/extension/approve/:id', (c) => {
  const appointment = named(c, signedInDoctor(c));
  // Called only for its throw, which must come before the share is posted.
  waitingIn(appointment);
  // The doctor's share is paid as real credit, whichever credit the patient's fee came from.
  const share = linesOf(LineType.CHAT_EXTENSION_FEE, doctorsShareOf(appointment));
  post(appointment.doctor.account, share, appointment.id);
  appointment.waitingExtension = undefined;
  appointment.chatExtendedAt = Date.now();
  return c.json(DONE);
});

chatTime.put('/api/appointment/chat/extension/decline/:id', (c) => {
  const appointment = named(c, signedInDoctor(c));
  const { fromReal, fromPromo } = waitingIn(appointment);
  post(appointment.patient.account, linesOf(LineType.REFUND, fromReal, fromPromo), appointment.id);
  appointment.waitingExtension = undefined;
  appointment.paymentStatus = Payment.EXTENSION_REFUNDED;
  return c.json(DONE);
});
