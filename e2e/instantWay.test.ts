import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { InstantPusherData } from '@/foundation/routes';
import type { DoctorDTO, InstantDoctor, InstantSpecialtyCount, PatientRoomStay } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { doctorCard } from './support/doctorSearch';
import { journey, type JourneyTools } from './support/journey';
import type { Phone } from './support/Phone';
import { doctors, toursSeen, Wizard, yousef } from './support/Wizard';

const amal = demoAccounts.patient;
const COUNTS = /instantAppointment\/getSpecialty/;
const DOCTORS = /instantAppointment\/getDoctors/;

async function openRooms({ api }: JourneyTools, { page }: Phone) {
  const entry = async (id: number, fee: number, patientCount: number): Promise<InstantDoctor> => {
    const doctorDTO = await api<DoctorDTO>(amal, 'GET', `/api/doctor/get/${id}`);
    const specialty_id = doctorDTO.specialities!.find(({ isPrimary }) => isPrimary)!.specialityId;
    return { specialty_id, patientCount, fee, recentAvailability: doctorDTO.recentAvailability!, doctorDTO };
  };
  const rooms = [await entry(doctors.free, 0, 3), await entry(doctors.for15, 15, 0)];
  const counts: InstantSpecialtyCount[] = rooms.map(({ specialty_id }) => ({ specialty_id, doctorCount: 1 }));
  await page.route(COUNTS, (route) => route.fulfill({ json: counts }));
  await page.route(DOCTORS, (route) => route.fulfill({ json: rooms }));
  return rooms;
}

const handedOver = async ({ page }: Phone) => {
  await page.waitForFunction(`vireta.navigation.getCurrentRoute().name === 'StartInstantAppointment'`);
  return page.evaluate<InstantPusherData>('vireta.navigation.getCurrentRoute().params.pusherData');
};

journey('a patient joins a free doctor', async (tools) => {
  const phone = await tools.openPhone({ as: amal, stored: { ...toursSeen, promo: '"WELCOME"' } });
  const [free] = await openRooms(tools, phone);
  const wizard = new Wizard(phone, tools.api, amal);
  await phone.tab('Screen:book').click();
  await phone.text(phone.t('BookAppointment:seeDoctors')).waitFor();
  await checkPage(phone, 'instant-options');
  await phone.text(phone.t('BookAppointment:seeDoctors')).click();
  await phone.text(free!.doctorDTO.specialities![0]!.specialityName).waitFor();
  await checkPage(phone, 'instant-specialities');
  await phone.text(free!.doctorDTO.specialities![0]!.specialityName).click();
  await phone.see('doctorCard:waitingList');
  await checkPage(phone, 'instant-doctors');
  await phone.text(phone.t('doctorCard:join')).click();
  await phone.see('SelectModeScreen:modeLine');
  await checkPage(phone, 'instant-mode');
  await wizard.next();
  await wizard.describe('A rash');
  await checkPage(phone, 'instant-details');
  await wizard.next();
  await checkPage(phone, 'instant-summary');
  await phone.press('AppointmentDetails:consultDoctor');
  console.log(await handedOver(phone));
});
