/*
 * Joins the doctor's profile, its form and the picture writes, and hands them to the page. The
 * profile is read with the `focused` option instead of the default `missing`.
 */
import { useDoctorProfile } from '../shared/useDoctorProfile';
import { usePersonalForm } from '../hooks/usePersonalForm';
import { useProfilePicture } from '../hooks/useProfilePicture';
import { doctorImageRemove, doctorImageUpload } from '../state/profileImage';
import { DoctorPersonalProfile } from './DoctorPersonalProfile';

export function DoctorPersonalProfileScreen() {
  const read = useDoctorProfile({ when: 'focused' });
  // If the record has no licence number, an empty text is saved along with the edits.
  const form = usePersonalForm(
    read.data,
    read.data?.medicalLicenseNumber ? {} : { medicalLicenseNumber: '' },
  );
  const picture = useProfilePicture({
    upload: doctorImageUpload,
    uploadError: 'settingsScreen:imageUploadError',
    remove: doctorImageRemove,
    removeError: 'settingsScreen:profileImageRemovedError',
  });
  return <DoctorPersonalProfile read={read} form={form} picture={picture} />;
}
