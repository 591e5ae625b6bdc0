import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

road('a doctor refers one appointment, and says why another did not take place', async ({ openPhone }) => {
  const phone = await openPhone({ as: demoAccounts.doctor });
  const { t } = phone;

  await phone.open('Appointments', { screen: 'AppointmentDetails', params: { appointmentId: 1005 } });
  await phone.press('AppointmentDetails:refer');
  await phone.button(new RegExp(`^${t('AppointmentDetails:refer')}, `)).click();
  await phone.press('Doctors:edit');
  await phone.press('Doctors:done');
  await phone.press('Doctors:continue');
  await phone.see('appointmentCard:referred');

  await phone.open('AppointmentDetails', { appointmentId: 1001 });
  await phone.press('AppointmentDetails:notConducted');
  await phone.text(t('Generic:select')).click();
  await phone.text(t('AppointmentDetails:reason_3')).click();
  await phone.field().fill('No sound');
  await phone.press('AppointmentDetails:continue');
  await phone.see('appointmentCard:notConducted');
  await phone.gone('AppointmentDetails:conducted');
});
