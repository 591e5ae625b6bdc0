/*
 * Builds the public record of a clinic. The number of doctors and the specialities are worked out
 * at each call from the doctors who work there. The clinic's name and address go out in both
 * languages, but specialities and services only in the caller's.
 */
import type { Clinic as ClinicRecord, ClinicWorkHours } from '@/records';
import type { Call } from '../http/resource';
import { doctorsAt } from '../model/memberships';
import type { Clinic } from '../model/State';
import { addressOf } from './addresses';

/** Every clinic opens from Sunday to Thursday, from 08:00 to 20:00 in Libya. The server sends these times in UTC. */
const WORK_HOURS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'].map(
  (day): ClinicWorkHours => ({ day, startTime: '6:00 AM', endTime: '6:00 PM', disabled: day === 'Friday' }),
);

export function clinicView(c: Call, clinic: Clinic): ClinicRecord {
  const { state, language } = c.var;
  const { name, city, street } = clinic;
  const doctors = doctorsAt(state, (each) => each === clinic);
  // The set compares the objects themselves, so a speciality held by two doctors is listed once.
  const specialities = new Set(doctors.flatMap(({ holdings }) => holdings.map((held) => held.speciality)));
  // Only specialities without a parent are listed. If the doctors hold nothing but subordinate
  // ones, the list is empty.
  return {
    id: clinic.id,
    name: name.en,
    nameAr: name.ar,
    image: clinic.picturePath && addressOf(c, clinic.picturePath),
    subscriptionType: clinic.subscription,
    numberOfDoctors: doctors.length,
    clinicSpecialities: [...specialities]
      .filter(({ parentId }) => parentId === null)
      .map((speciality) => ({ specialityName: speciality.name[language] })),
    clinicAddress: {
      city: city.en,
      cityAr: city.ar,
      fullAddress: `${street.en}, ${city.en}`,
      fullAddressAr: `${street.ar}، ${city.ar}`,
    },
    clinicDescription: { phone: clinic.phone, website: '', description: '' },
    meta: { ...clinic.facilities, workHours: WORK_HOURS },
    medicalService: clinic.services.map((service) => ({ medicalServicesDTO: { name: service[language] } })),
    latitude: clinic.position?.latitude ?? null,
    longitude: clinic.position?.longitude ?? null,
  };
}
