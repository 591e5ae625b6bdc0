import type { ClinicId, DoctorAvailability, DoctorId, Usd } from '@/records';
import { DAY, fromServerTime, toServerTime } from '../../backend/model/time';
import type { Api } from './apiOf';

/**
 * The doctor deletes all published hours, and publishes those of
 * one place again at this fee: of the clinic, or else online.
 */
export async function changeFees(api: Api, id: DoctorId, fee: Usd, clinicId?: ClinicId) {
  const doctor = { phone: `+2189200000${id}`, password: 'doctor-demo' };
  const path = '/api/availability';
  const hours = await api<DoctorAvailability[]>(doctor, 'GET', `${path}/doctor/getavailability`);
  for (const { availabilityId } of hours) await api(doctor, 'DELETE', `${path}/delete/${availabilityId}`);
  for (const each of hours.filter(({ clinic }) => clinic?.id === clinicId)) {
    // Hours that have begun cannot be published, so they move to tomorrow.
    const shift = fromServerTime(each.startTime)! < Date.now() ? DAY : 0;
    const moved = (time: string) => toServerTime(fromServerTime(time)! + shift);
    const body = { ...each, startTime: moved(each.startTime), endTime: moved(each.endTime), fee };
    await api(doctor, 'POST', `${path}/doctor/add`, body);
  }
}
