import { handleLatest, type Handler, type Handlers, type Operation } from '@/foundation/request';
import { doctorProfile } from '../state/doctorProfile';
import { allSpecialities, secondarySpecialities, specialitiesWithCount } from '../state/doctorSpeciality';
import { patientProfile } from '../state/patientProfile';
import { profileWritten } from '../state/profileWrites';

/** A read still on its way when a write is done would bring the old values back, so it is dropped. */
function handleOwn<Own>(read: Operation<void, Own>): Handler {
  const handler = handleLatest(read);
  return { ...handler, types: [...handler.types, profileWritten.type] };
}

export const profileReads: Handlers = [
  handleOwn(patientProfile),
  handleOwn(doctorProfile),
  handleLatest(allSpecialities),
  handleLatest(specialitiesWithCount),
  handleLatest(secondarySpecialities),
];
