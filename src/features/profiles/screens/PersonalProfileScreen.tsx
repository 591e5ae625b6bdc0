/*
 * Joins the patient's profile, its form and the picture writes, and hands them to the page along
 * with a refresh that reads twice.
 */
import { useRead } from '@/store/useRead';
import { usePersonalForm } from '../hooks/usePersonalForm';
import { useProfilePicture } from '../hooks/useProfilePicture';
import { patientProfile } from '../state/patientProfile';
import { patientImageRemove, patientImageUpload } from '../state/profileImage';
import { PersonalProfile } from './PersonalProfile';

/**
 * The wait between the two reads of a refresh.
 */
const SECOND_READ_MS = 3000;

export function PersonalProfileScreen() {
  const read = useRead(patientProfile, (state) => state.PatientProfileReducer, undefined, {
    when: 'focused',
  });
  // A missing measure is saved as 0 along with the edits, and a stored 0 is sent again. The form
  // shows 0 as empty, so the patient does not see it as a value.
  const form = usePersonalForm(read.data, {
    ...(!read.data?.weight && { weight: 0 }),
    ...(!read.data?.height && { height: 0 }),
  });
  const picture = useProfilePicture({
    upload: patientImageUpload,
    uploadError: 'settingsScreen:imageuploadError',
    remove: patientImageRemove,
    removeError: 'settingsScreen:profileImageRemoveError',
  });
  /** Reads the profile twice, since the server may still have been saving something at the first read. */
  function refresh() {
    read.reload();
    setTimeout(read.reload, SECOND_READ_MS);
  }
  return <PersonalProfile read={read} form={form} picture={picture} onRefresh={refresh} />;
}
