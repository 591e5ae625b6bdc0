import assert from 'node:assert/strict';
import type { AppointmentDTO } from '@/records';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

const { patient } = demoAccounts;

road('a patient reads a diagnosis, pays a fee and cancels with a reason', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: patient });
  await phone.open('Appointments');
  await phone.see('appointmentCard:joinCall');
  await phone.open('AppointmentDetails', { appointmentId: 1001 });
  await phone.text(/Pulse at rest <90/).waitFor();

  await phone.open('AppointmentDetails', { appointmentId: 1005 });
  await phone.press('AppointmentDetails:payFee');
  await phone.press('AppointmentWizard:payNow');
  await phone.see('AppointmentDetails:paidWithCredit');
  await phone.press('AppointmentDetails:cancel');
  await phone.field(phone.t('AppointmentDetails:cancellationReason')).fill('مسافرة "غدًا"');
  await phone.press('AppointmentDetails:continue');
  await phone.see('AppointmentDetails:cancelSuccess');

  const { paymentStatus, rejectReason } = await api<AppointmentDTO>(
    patient,
    'GET',
    '/api/appointment/patient/view/1005',
  );
  assert.equal(paymentStatus, 2);
  assert.match(rejectReason ?? '', /: مسافرة "غدًا"$/);
});
