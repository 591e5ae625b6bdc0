import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import { demoAccounts } from '../../../backend/demoAccounts';
import { roomBooking } from '../../support/roomBooking';
import { roomDoctor } from '../../support/roomDoctor';
import { labelOf } from '../native/View';
import { road } from '../road';

const { patient } = demoAccounts;

road('a patient with a screen reader can fill in a form', async ({ openPhone, language }) => {
  const phone = await openPhone({ as: patient });
  const { t } = phone;
  const kind = { en: 'Blood', ar: 'دم' }[language];
  const wrong = (...labels: string[]) => labels.map((label) => `${label}: ${t('OnboardingWizard:required')}`);

  await phone.role('switch', t('profileScreen:bloodSwitchOff')).waitFor();
  await phone.open('More', { screen: 'Labs', initial: false });
  await phone.press('AppointmentDetails:add');
  const day = t('healthRecords:dateRecorded');
  assert.deepEqual(
    phone.stops().filter((said) => said.startsWith(day)),
    [`${day}, 01-01-2000`],
  );

  await phone.press('healthRecords:save');
  assert.deepEqual(phone.announced().at(-1)?.split('\n'), [
    t('settingsScreen:fixErrorFirst'),
    ...wrong(t('healthRecords:name'), t('healthRecords:specimens')),
    ...wrong(t('healthRecords:description'), t('healthRecords:attachFile')),
  ]);

  const picker = phone.button(new RegExp(`^${t('healthRecords:name')}, `));
  await picker.click();
  assert.equal(phone.stops()[0], t('healthRecords:name'));
  await phone.button(kind).click();
  await picker.click();
  const chosen = phone.device.screen
    .stops()
    .filter(({ props }) => props.accessibilityState?.selected)
    .map(labelOf);
  assert.deepEqual(chosen, [kind]);
});

road('a patient with a screen reader hears a filter open and a search find none', async ({ openPhone }) => {
  const phone = await openPhone({ as: patient });
  const { t } = phone;
  const hear = (key: TranslationKey) =>
    phone.until(`"${t(key)}" to be said`, () => phone.announced().at(-1) === t(key));
  await phone.open('BookAppointment', {
    screen: 'DoctorsListing',
    initial: false,
    params: { specialityId: 1 },
  });
  await phone.press('doctorFilter:filters');
  await hear('doctorFilter:filters');
  await phone.press('AppointmentDetails:cancel');
  await phone.field().fill('zzz');
  await hear('Doctors:noDoctorAvailable');
});

road('a patient with a screen reader hears each change in a waiting room', async ({ openPhone, api }) => {
  const leila = roomDoctor(api, 24);
  const phone = await openPhone({ as: patient });
  const { t } = phone;
  const placed = (place: number) =>
    `${t('AppointmentsScreen:youAre')} ${place} ${t('AppointmentsScreen:intheline')}`;
  const all = () => phone.announced().join('\n').split('\n');
  const hear = (words: string) => phone.until(`"${words}" to be said`, () => all().includes(words));

  await phone.open('StartInstantAppointment', roomBooking(24, 'A rash'));
  await hear(placed(1));
  await leila.next();
  await hear(t('appointmentCard:inReview'));
  await leila.decline('Please see a surgeon');
  await hear('Please see a surgeon');
  await hear(t('notificationsScr:appointmentRejected'));

  await phone.press('AppointmentDetails:leaveRoom');
  await phone.open('StartInstantAppointment', roomBooking(24, 'A rash'));
  await phone.until('the new place to be said', () => all().filter((said) => said === placed(1)).length > 1);
  await leila.close();
  await phone.see('AppointmentDetails:doctorLeft');
  await phone.wait(500);
  for (const untrue of [placed(0), t('AppointmentsScreen:doctorAway')]) assert.ok(!all().includes(untrue));
});

road(
  'a patient with a screen reader hears of a failure without looking for it',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: patient });
    async function hear() {
      const shown = labelOf(await phone.role('alert').waitFor());
      await phone.until(`"${shown}" to be said`, () => phone.announced().at(-1) === shown);
      return shown;
    }
    await phone.open('BookAppointment', {
      screen: 'ViewDoctorProfile',
      initial: false,
      params: { doctorId: 999 },
    });
    assert.equal(await hear(), phone.t('Generic:error'));
    await phone.open('Home', { screen: 'Encounter', initial: false, params: { appointmentId: 999 } });
    await phone.button(phone.t('encounterScr:leave')).waitFor();
    await hear();
  },
  { causes: [/Request refused:', 40\d/] },
);
