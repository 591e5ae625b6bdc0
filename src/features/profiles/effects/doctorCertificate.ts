import { together } from '@/foundation/request';
import { deleteCertificate, saveCertificate, updateCertificate } from '../state/doctorCertificate';
import { doctor } from '../state/ownProfile';
import { handleProfileChange } from './handleProfileChange';

export const watchSaveDoctorCertificate = () => handleProfileChange(doctor, saveCertificate);
export const watchUpdateDoctorCertificate = () => handleProfileChange(doctor, updateCertificate);
export const watchDeleteDoctorCertificate = () =>
  handleProfileChange(doctor, deleteCertificate, (held, deleted) => ({
    ...held,
    certifications: held.certifications?.filter(({ id }) => id !== deleted),
  }));

export const doctorCertificateSaga = together(
  watchSaveDoctorCertificate,
  watchUpdateDoctorCertificate,
  watchDeleteDoctorCertificate,
);
