import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { answerWith, ApiClient, Endpoints, pathOf, settled } from '@/foundation/api';
import { uploadFileApi } from '@/foundation/api/ImageUploader';
import { editedIn, holdsAllOf, laidOver, makeRecord, operation } from '@/foundation/request';
import type { DoctorCertification, DoctorCertificationRequest, DoctorProfile } from '@/records';
import { doctorProfileProfessionalSuccess, readBackDoctorProfile } from './doctorProfile';
import { doctor, newestProfile, profileNow, thenReadProfile } from './ownProfile';
import { certificatesOf } from './qualifications';

interface CertificateWrite<Entity = DoctorCertificationRequest> {
  entity: Entity;
  /** For an update: the certificate as the form found it. */
  opened?: DoctorCertification;
  /** Null keeps the stored picture. */
  file: Blob | null;
  /** For an add: the key of the form's draft, by which a second try finds what the first one has saved. */
  draftKey?: string;
}

/** Thrown when the certificate was saved without its picture: another try must change it, not add a second one. */
export class PictureNotSaved extends Error {
  constructor(readonly certificate: DoctorCertification) {
    super("The certificate's picture was not saved");
  }
}

const savePicture = (certificate: DoctorCertification, file: Blob | null) =>
  uploadFileApi(file, certificate.id, Endpoints.UPLOAD_DOCTOR_CERTIFICATE_URL).catch(() =>
    Promise.reject(new PictureNotSaved(certificate)),
  );

const storedCertificate = (profile: DoctorProfile, id: number) =>
  certificatesOf(profile).find((certificate) => certificate.id === id);

const send = (entity: DoctorCertification, edited: Partial<DoctorCertification>) =>
  settled(
    ApiClient.putRequestData(Endpoints.UPDATE_DOCTOR_CERTIFICATE_URL, JSON.stringify(entity)).then((answer) =>
      answerWith<DoctorCertification>('id', answer),
    ),
    async () => {
      const stored = storedCertificate(await readBackDoctorProfile(), entity.id);
      return holdsAllOf(stored, edited) ? stored : undefined;
    },
  );

const saveNew = async (entity: DoctorCertificationRequest) =>
  answerWith<DoctorCertification>(
    'id',
    await ApiClient.postRequestData(Endpoints.SAVE_DOCTOR_CERTIFICATE_URL, JSON.stringify(entity)),
  );

function* add({ entity, file, draftKey }: CertificateWrite): SagaIterator {
  const before: DoctorProfile = yield call(() => newestProfile(doctor));
  const olderIds = certificatesOf(before).map(({ id }) => id);
  const made: DoctorCertification = yield call(() =>
    makeRecord(
      { draftKey, data: entity, olderIds },
      {
        send: saveNew,
        readBack: async () => certificatesOf(await readBackDoctorProfile()),
        isMadeOf: ({ title, year }, sent) => title === sent.title && year === sent.year,
      },
    ),
  );
  yield call(savePicture, made, file);
}

function* update({ entity, opened, file }: CertificateWrite<DoctorCertification>): SagaIterator {
  // Without `opened` every field counts as edited, but for the picture's address, which no form can change.
  const before = opened ?? { uploadLocation: entity.uploadLocation };
  const profile: DoctorProfile = yield call(() => profileNow(doctor));
  const stored = storedCertificate(profile, entity.id);
  const newest = laidOver(entity, { opened: before, stored });
  yield call(send, newest, editedIn(entity, before));
  yield call(savePicture, entity, file);
}

export const certificateNames = {
  success: 'DOCTOR_CERTIFICATE_SUCCESS',
  failure: 'DOCTOR_CERTIFICATE_ERROR',
  toggle: 'DOCTOR_CERTIFICATE_SUCCESS_OR_ERROR_TOGGLE',
};
/** An add or an update reports success by the profile's own action, which stores the fresh profile. */
const professional = { ...certificateNames, success: doctorProfileProfessionalSuccess.type };

export const saveCertificate = operation({
  type: 'SAVE_DOCTOR_CERTIFICATE',
  names: professional,
  run: thenReadProfile(doctor, add),
});

export const updateCertificate = operation({
  type: 'UPDATE_DOCTOR_CERTIFICATE',
  names: professional,
  run: thenReadProfile(doctor, update),
});

export const deleteCertificate = operation({
  type: 'DELETE_DOCTOR_CERTIFICATE',
  names: certificateNames,
  run: thenReadProfile(doctor, (id: number) =>
    settled<unknown>(
      ApiClient.deleteRequest(Endpoints.DELETE_DOCTOR_CERTIFICATE_URL + pathOf(id)),
      async () => !storedCertificate(await readBackDoctorProfile(), id) || undefined,
    ),
  ),
});
