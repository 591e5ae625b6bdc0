import type { DoctorProfile } from '@/records';
import { ClosedRoom } from '../components/ClosedRoom';
import { OpenRoom } from '../components/OpenRoom';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';
import { isHeld } from '../state/doctorRoom';

interface InstantAppointmentProps {
  profile: DoctorProfile;
  controls: DoctorRoomControls;
}

/** The doctor's own room. */
export function InstantAppointment(props: InstantAppointmentProps) {
  return isHeld(props.controls.room) ? <OpenRoom {...props} /> : <ClosedRoom {...props} />;
}
