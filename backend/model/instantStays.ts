/** A patient's stay in a doctor's room is an instant appointment, from the booking to the end of the call. */
import { notFound, Refusal } from '../refusals';
import { endStay, reject } from './appointmentMoves';
import { isInstant, Payment, requireStatus, Status } from './appointments';
import { planCheckout } from './checkout';
import type { InstantOrder, InstantRoom } from './InstantRoom';
import { roomOf, takesPatients } from './instantRooms';
import { DINARS_PER_DOLLAR, priceOf, totalOf } from './money';
import { tellPlaces, tellRoom } from './roomEvents';
import { newId, type Appointment, type Doctor, type Patient, type State } from './State';
import { MINUTE } from './time';

const LENGTH = 30 * MINUTE;

export const isWaiting = ({ status }: Appointment) => status === Status.INSTANT_PENDING;
const isUnseen = (stay: Appointment) => isWaiting(stay) || stay.status === Status.INSTANT_IN_REVIEW;
const isInCall = ({ status }: Appointment) =>
  status === Status.INSTANT_STARTED || status === Status.INSTANT_APPROVED;
/** Whether a patient returns to this stay instead of paying anew. Once he has joined the call, he may queue again. */
const isOpen = (stay: Appointment) =>
  isUnseen(stay) || (stay.status === Status.INSTANT_STARTED && Date.now() < stay.end);

export const latestStay = (state: State, patient: Patient, doctor: Doctor) =>
  state.appointments
    .filter((stay) => stay.patient === patient && stay.doctor === doctor && isInstant(stay))
    .at(-1);

function join(
  state: State,
  patient: Patient,
  room: InstantRoom,
  problemDetails: string,
  order: InstantOrder,
) {
  const price = priceOf(room.fee, patient.account.country, 0);
  const promoCode = totalOf(price) > 0 ? order.promoCode : null;
  const checkout = planCheckout(state, patient, { price, method: order.method, promoCode });
  const now = Date.now();
  const stay: Appointment = {
    id: newId(state),
    patient,
    doctor: room.doctor,
    clinic: null,
    speciality: room.doctor.holdings[0]?.speciality ?? null,
    status: Status.INSTANT_PENDING,
    paymentStatus: Payment.PAID,
    price,
    promoPaid: checkout.promoPaid,
    exchangeRate: DINARS_PER_DOLLAR,
    start: now,
    end: now + LENGTH,
    createdAt: now,
    type: 1,
    modes: { videoMode: true, audioMode: true, messageMode: true, chatOnly: false },
    problemDetails,
    bookedFor: null,
    rejectReason: null,
    callStatus: null,
    commissionCollected: false,
    instantOrder: order,
  };
  state.appointments.push(stay);
  room.queue.push(stay);
  room.arriving.add(stay);
  checkout.collect(stay.id);
}

interface Admission {
  isNew: boolean;
  problemDetails: string;
  order: InstantOrder;
}

/** Lets a patient into a doctor's room. If he has an open stay there, he returns to it and does not pay twice. */
export function admitPatient(state: State, patient: Patient, doctor: Doctor, admission: Admission) {
  const stay = latestStay(state, patient, doctor);
  if (stay && (isOpen(stay) || !admission.isNew)) return;
  if (!admission.isNew) throw notFound();
  const room = roomOf(state, doctor);
  if (!room || !takesPatients(room)) {
    throw new Refusal('too_late', {
      en: 'This doctor takes no new patients now.',
      ar: 'لا يستقبل هذا الطبيب مرضى جددًا الآن.',
    });
  }
  join(state, patient, room, admission.problemDetails, admission.order);
}

/** How many patients wait, including the one about whom the doctor is deciding. */
const presentIn = ({ queue, current }: InstantRoom) => queue.length + (current && isUnseen(current) ? 1 : 0);

/** Called once the patient's app is connected to the room: only now can it be told its place in the queue. */
export function welcome(state: State, patient: Patient, doctor: Doctor) {
  const room = roomOf(state, doctor);
  const stay = latestStay(state, patient, doctor);
  if (!room || !stay || !isUnseen(stay)) return;
  if (room.arriving.delete(stay)) tellRoom(state, doctor, 'newUserAdded', presentIn(room));
  tellPlaces(state, room);
}

function takeOut(state: State, stay: Appointment) {
  const room = roomOf(state, stay.doctor);
  if (!room) return;
  if (room.current === stay) room.current = null;
  room.queue = room.queue.filter((waiting) => waiting !== stay);
  tellPlaces(state, room);
}

/** Ends a stay for a patient who leaves. Once the call has begun, only the doctor can end it. */
export function leave(state: State, stay: Appointment) {
  if (!isUnseen(stay)) return;
  endStay(state, stay, stay.patient);
  takeOut(state, stay);
}

export function changeProblem(stay: Appointment, problemDetails: string) {
  requireStatus(isUnseen(stay));
  stay.problemDetails = problemDetails;
}

export function decline(state: State, stay: Appointment, reason: string) {
  requireStatus(isUnseen(stay));
  reject(state, stay, reason);
  tellRoom(state, stay.doctor, 'appointmentCancelled', {
    patientId: stay.patient.id,
    status: Status.INSTANT_DECLINED,
    declineReason: reason,
  });
  takeOut(state, stay);
}

export function declineQueue(state: State, room: InstantRoom, reason: string) {
  const { queue } = room;
  room.queue = [];
  for (const stay of queue) decline(state, stay, reason);
}

/** Calls the next patient. The one before goes to the end of the queue if the doctor has not decided about him. */
export function callNext(state: State, room: InstantRoom) {
  if (room.current && isUnseen(room.current)) {
    room.current.status = Status.INSTANT_PENDING;
    room.queue.push(room.current);
    room.current = null;
  }
  const next = room.queue.shift();
  if (!next) return tellRoom(state, room.doctor, 'No_User_InChannel', room.doctor.id);
  next.status = Status.INSTANT_IN_REVIEW;
  room.current = next;
  tellRoom(state, room.doctor, 'reviewStatus', {
    id: next.patient.id,
    status: next.status,
    appointmentId: next.id,
  });
  tellPlaces(state, room);
}

/** Starts the call. If it has begun before, the patient is called once more, even after a visit that was conducted. */
export function startCall(state: State, stay: Appointment) {
  const isFirst = stay.status === Status.INSTANT_IN_REVIEW;
  requireStatus(isFirst || isInCall(stay) || stay.status === Status.INSTANT_CONDUCTED);
  if (isFirst) {
    stay.status = Status.INSTANT_STARTED;
    stay.start = Date.now();
    stay.end = stay.start + LENGTH;
  }
  tellRoom(state, stay.doctor, 'joinEncounter', { id: stay.patient.id, appointmentId: stay.id });
}
