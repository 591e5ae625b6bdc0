/** Profiles as their owners see them: always as they typed them, whatever the language of the request. */
import type { DoctorCertification, DoctorProfile, PatientProfile, ProfileUser } from '@/records';
import type { Call } from '../http/resource';
import { toDollars } from '../model/money';
import type { Account, Certificate, Doctor, Patient } from '../model/State';
import { addressOf, pictureAddress } from './addresses';
import { holdingsView } from './holdingsView';

const userView = (c: Call, account: Account): ProfileUser => ({
  id: account.id,
  phoneNumber: account.phoneNumber,
  email: account.email,
  imageUrl: pictureAddress(c, account),
  langKey: account.langKey,
  balance: toDollars(account.balance),
  promoBalance: toDollars(account.promoBalance),
  settings: account.settings,
});

export const patientProfileView = (c: Call, patient: Patient): PatientProfile => ({
  id: patient.id,
  ...patient.name.en,
  dateOfBirth: patient.dateOfBirth,
  gender: patient.gender,
  bloodGroup: patient.bloodGroup,
  height: patient.height,
  weight: patient.weight,
  bloodDonor: patient.bloodDonor,
  user: userView(c, patient.account),
});

export const certificateView = (c: Call, doctor: Doctor, certificate: Certificate): DoctorCertification => ({
  id: certificate.id,
  doctorId: doctor.id,
  title: certificate.title.en,
  year: certificate.year,
  uploadLocation:
    pictureAddress(c, certificate) ?? (certificate.artPath ? addressOf(c, certificate.artPath) : ''),
});

export const doctorProfileView = (c: Call, doctor: Doctor): DoctorProfile => ({
  id: doctor.id,
  ...doctor.name.en,
  title: doctor.title?.en ?? null,
  gender: doctor.gender,
  dateOfBirth: doctor.dateOfBirth,
  biography: doctor.biography.en,
  medicalLicenseNumber: doctor.medicalLicenseNumber,
  type: doctor.type,
  public: doctor.public,
  countryLocated: doctor.account.country,
  commissionRate: doctor.commissionRate,
  specialities: holdingsView(c, doctor),
  certifications: doctor.certificates.map((certificate) => certificateView(c, doctor, certificate)),
  user: userView(c, doctor.account),
});
