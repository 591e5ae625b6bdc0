import { channelOf } from '../model/roomEvents';
import type { State } from '../model/State';
import { found } from '../refusals';

/** The doctor to whose instant room this channel belongs, whether it is open or not. */
export const doctorOfChannel = (state: State, channel: unknown) =>
  found(state.doctors.find((doctor) => channelOf(doctor) === channel));
