import type { DoctorProfile } from '@/records';
import { ClosedRoom } from '../components/ClosedRoom';
import { OpenRoom } from '../components/OpenRoom';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';

interface InstantAppointmentProps {
  profile: DoctorProfile;
  controls: DoctorRoomControls;
}

/** The doctor's own room. */
export function InstantAppointment(props: InstantAppointmentProps) {
  const { stage } = props.controls.room;
  return stage === 'closed' || stage === 'connecting' ? <ClosedRoom {...props} /> : <OpenRoom {...props} />;
}
