import assert from 'node:assert/strict';
import type { DoctorProfile } from '@/records';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

const { doctor } = demoAccounts;

road(
  "a doctor's picture from the camera and a certificate from the gallery reach the server",
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: doctor });
    await phone.tab('Screen:more').click();
    await phone.open('PersonalProfile');
    await phone.press('settingsScreen:changePicture');
    await phone.press('settingsScreen:camera');
    await phone.press('settingsScreen:upload');
    await phone.see('settingsScreen:imageUpdateSucess');

    await phone.open('AddCertificationScreen');
    await phone.field(phone.t('professionalProfile:titleCertification')).fill('Diploma');
    await phone.field(phone.t('doctorCard:years')).fill('2019');
    await phone.press('healthRecords:attachFile');
    await phone.press('settingsScreen:gallery');
    await phone.press('settingsScreen:upload');
    await phone.press('healthRecords:save');
    await phone.see('Generic:success');
    await phone.onRoute('PersonalProfile');

    const { user, certifications } = await api<DoctorProfile>(doctor, 'GET', '/api/doctor/fullProfile');
    for (const address of [user.imageUrl, certifications?.[1]?.uploadLocation])
      assert.equal(await (await fetch(address!)).text(), 'the bytes of a picture');
  },
  // Expo warns against Blobs for large answers, but a cropped picture is small.
  { causes: [/Response.blob\(\) is using React Native's Blob/] },
);
