import assert from 'node:assert/strict';
import { demoAccounts } from '../../../backend/demoAccounts';
import { toursSeen } from '../../support/Wizard';
import { road } from '../road';

const NAMES = {
  en: { clinic: 'Zaytuna Clinic', doctor: 'Tariq Obeidi' },
  ar: { clinic: 'مصحة الزيتونة', doctor: 'طارق العبيدي' },
};

road('a patient sees a clinic on the map, and calls it to book', async ({ openPhone, language, os }) => {
  const { clinic, doctor } = NAMES[language];
  const phone = await openPhone({ as: demoAccounts.patient, stored: toursSeen });
  const { t } = phone;
  const dialled = () => phone.callsOf(`${os === 'android' ? 'IntentAndroid' : 'LinkingManager'}.openURL`);
  const shown = (name: RegExp) => phone.device.screen.shown().find((view) => name.test(view.name));
  await phone.tab('Screen:book').click();
  await phone.text(t('BookAppointment:clinic')).click();
  await phone.text(t('AppointmentDetails:HospitalOrClinic')).click();
  await phone.button(`${t('AppointmentsScreen:viewDetails')}, ${clinic}`).click();

  const map = await phone.until('the map', () => shown(/MapView$/));
  phone.device.screen.send(map, 'topMapReady', {});
  const marker = await phone.until('its marker', () => shown(/Marker$/));
  assert.deepEqual({ ...(marker.props.coordinate as object) }, { latitude: 32.7522, longitude: 12.7278 });
  await phone.text(/^8:00 \S+ - 8:00 \S+$/).waitFor();
  await phone.press('AppointmentDetails:CallNow');
  await phone.press('Generic:goBack');

  await phone.button(`${t('AppointmentsScreen:ViewDoctors')}, ${clinic}`).click();
  await phone.button(`${t('Screen:book')}, ${doctor}`).click();
  await phone.press('BookAppointment:findAnother');
  await phone.press('AppointmentWizard:nextMonth');
  await phone.role('radio', /^10$/).click();
  await phone.press('AppointmentWizard:next');
  await phone.role('radio', /10:30/).click();
  await phone.press('AppointmentWizard:next');
  await phone.see('AppointmentsScreen:bookClinicMsg');
  await phone.role('radio', new RegExp(clinic)).click();
  await phone.press('AppointmentDetails:CallNow');
  await phone.until('the second call', () => dialled()[1]);
  assert.deepEqual(dialled(), [['tel:+218210000005'], ['tel:+218210000005']]);
});
