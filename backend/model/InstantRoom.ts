import type { AppointmentPayingMethod, PlatformCode } from '@/records';
import type { Appointment, Cents, Doctor, Person } from './State';

/** A doctor's live queue. It is forgotten when it closes; the appointments stay. */
export interface InstantRoom {
  doctor: Doctor;
  fee: Cents;
  end: number;
  /** The doctor's own switch: offline, the line stays and nobody joins it. */
  isOnline: boolean;
  /** The doctor's app has been out of reach for a while. */
  isAway: boolean;
  /** Those who wait, the next one first. */
  line: Appointment[];
  /** The one called last, until declined, gone or followed by the next. */
  current: Appointment | null;
  /** Booked, but not heard of yet in the room: their apps are still on the way. */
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
