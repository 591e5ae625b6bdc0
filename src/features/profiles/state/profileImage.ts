import { ApiClient, Endpoints, settled } from '@/foundation/api';
import { uploadFileApi } from '@/foundation/api/ImageUploader';
import { operation } from '@/foundation/request';
import type { Profile } from '@/records';
import { doctor, patient, thenReadProfile, type OwnProfile } from './ownProfile';

export interface ProfileImageUpload {
  imageBlob: Blob;
  /** The id of the patient or doctor, not of the account. */
  entityId: number;
}

const imageUpload = <Own extends Profile>(own: OwnProfile<Own>, base: string, type: string, toggle: string) =>
  operation({
    type,
    names: { toggle },
    run: thenReadProfile(own, async ({ imageBlob, entityId }: ProfileImageUpload) => {
      if (!(await uploadFileApi(imageBlob, entityId, base))) throw new Error('There was no picture to send');
    }),
  });

export const patientImageUpload = imageUpload(
  patient,
  Endpoints.UPLOAD_PATIENT_PROFILE_IMAGE_URL,
  'UPLOAD_PATIENT_PROFILE_IMAGE',
  'TOOGLE_PATIENT_PROFILE_IMAGE_SUCCESS_OR_ERROR_STATUS',
);

export const doctorImageUpload = imageUpload(
  doctor,
  Endpoints.UPLOAD_DOCTOR_PERSONAL_PROFILE_IMAGE_URL,
  'UPLOAD_DOCTOR_PERSONAL_PROFILE_IMAGE',
  'TOOGLE_DOCTOR_PERSONAL_PROFILE_IMAGE_SUCCESS_OR_ERROR_STATUS',
);

const imageRemoval = <Own extends Profile>(own: OwnProfile<Own>, url: string) =>
  thenReadProfile<Own, void>(own, () =>
    settled<unknown>(
      ApiClient.deleteRequest(url),
      async () => !(await own.readBack()).user.imageUrl || undefined,
    ),
  );

export const patientImageRemove = operation({
  type: 'PATIENT_PROFILE_IMAGE_REMOVE',
  run: imageRemoval(patient, Endpoints.REMOVE_PATIENT_PROFILE_IMAGE_URL),
});

export const doctorImageRemove = operation({
  type: 'DOCTOR_PERSONAL_PROFILE_IMAGE_REMOVE',
  run: imageRemoval(doctor, Endpoints.REMOVE_DOCTOR_PERSONAL_PROFILE_IMAGE_URL),
});
