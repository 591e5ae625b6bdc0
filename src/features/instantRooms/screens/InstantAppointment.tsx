import type { DoctorProfile } from '@/records';
import { ClosedRoom } from '../components/ClosedRoom';
import { OpenRoom } from '../components/OpenRoom';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';
import { isEntered } from '../state/doctorRoom';

interface InstantAppointmentProps {
  profile: DoctorProfile;
  controls: DoctorRoomControls;
}

/** The doctor's own room. */
export function InstantAppointment(props: InstantAppointmentProps) {
  return isEntered(props.controls.room) ? <OpenRoom {...props} /> : <ClosedRoom {...props} />;
}
