import type { AppointmentPayingMethod, PlatformCode } from '@/records';
import type { Appointment, Cents, Doctor, Person } from './State';

/** A doctor's live queue. It is forgotten when it closes; the appointments stay. */
export interface InstantRoom {
  doctor: Doctor;
  fee: Cents;
  end: number;
  /** The doctor's own switch. While he is offline, the queue stays, and nobody can join it. */
  isOnline: boolean;
  /** The doctor's app has been out of reach for a while. */
  isAway: boolean;
  /** The patients who wait, the next one first. */
  queue: Appointment[];
  /** The patient who was called last, until he is declined, has left, or the next one is called. */
  current: Appointment | null;
  /** Patients who have booked, but whose apps are not connected to the room yet. */
  arriving: Set<Appointment>;
}

/** What an instant appointment was booked with, beside what every appointment has. */
export interface InstantOrder {
  method: AppointmentPayingMethod;
  promoCode: string | null;
  platform: PlatformCode;
}

/** One connection that listens in a doctor's room. */
export interface RoomListener {
  doctor: Doctor;
  person: Person;
  send(event: string, data: unknown, sender?: Person): void;
}

export interface InstantRooms {
  open: InstantRoom[];
  listeners: Set<RoomListener>;
}
