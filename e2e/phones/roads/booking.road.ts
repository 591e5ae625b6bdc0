import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { AppointmentDTO } from '@/records';
import { demoAccounts } from '../../../backend/demoAccounts';
import { toursSeen } from '../../support/Wizard';
import { labelOf, textOf } from '../native/View';
import type { PlayedPhone } from '../PlayedPhone';
import { road } from '../road';

const { patient } = demoAccounts;
const PROBLEM = 'لا أنام 😴';
const NAMES = {
  en: { speciality: 'Mental Health', field: 'Anxiety and stress', firstName: 'Hana', doctor: 'Hana Gharbi' },
  ar: { speciality: 'الصحة النفسية', field: 'القلق والتوتر', firstName: 'هناء', doctor: 'هناء الغربي' },
};

const scrolls = (phone: PlayedPhone, button: TranslationKey) =>
  phone.device.screen
    .shown()
    .some((view) => view.name === 'RCTScrollView' && textOf(view).includes(phone.t(button)));

road(
  'a patient signs in, finds a doctor and pays for a video appointment',
  async ({ openPhone, api, language }) => {
    const phone = await openPhone({ stored: toursSeen });
    const { t } = phone;
    const { speciality, field, firstName, doctor } = NAMES[language];
    const next = () => phone.press('AppointmentWizard:next');

    await phone.press('loginScreen:login');
    await phone.field(t('settingsScreen:mobileNumber')).fill(patient.phone.replace('+218', '0'));
    await phone.field(t('loginScreen:enterPassword')).fill(patient.password);
    await phone.press('loginScreen:login');
    await phone.tab('Screen:home').waitFor();

    await phone.tab('Screen:book').click();
    await phone.text(t('BookAppointment:virtual')).click();
    await phone.text(speciality).click();
    await phone.text(field).click();
    await phone.button(`${t('Screen:book')}, ${field}`).click();
    await phone.field().fill(firstName);
    await phone.wait(1500);
    await phone.button(`${t('Screen:book')}, ${doctor}`).click();

    await phone.role('checkbox', new RegExp(t('doctorFilter:video'))).click();
    await next();
    await phone.until('the step to be announced', () =>
      phone.announced().includes(t('DoctorsListing:selectDate')),
    );
    const { props } = await phone.role('progressbar', t('AppointmentWizard:progress')).waitFor();
    assert.ok(props.accessible);
    assert.deepEqual({ ...props.accessibilityValue }, { min: 1, max: 8, now: 4, text: '4 / 8' });
    await phone.press('BookAppointment:findAnother');
    await phone.press('AppointmentWizard:nextMonth');
    const month = labelOf(await phone.role('radiogroup').waitFor());
    assert.equal(phone.announced().at(-1), month);
    await phone.role('radio', /^10$/).click();
    await next();
    await phone.role('radio', /04:30/).click();
    await next();
    await phone.role('radio', new RegExp(t('AppointmentDetails:Follow Up'))).click();

    // While the keyboard is open the footer scrolls with the page. Afterwards it is pinned again.
    phone.sdks.reactNative.showKeyboard();
    await phone.field(t('AppointmentWizardDetails:problemDescription')).fill(PROBLEM);
    await phone.until('Next to join the page', () => scrolls(phone, 'AppointmentWizard:next'));
    await next();
    phone.sdks.reactNative.hideKeyboard();
    await phone.until('the footer to be pinned', () => !scrolls(phone, 'Wallet:proceedToPayment'));
    await phone.press('Wallet:proceedToPayment');
    await phone.text(`73.0 ${t('Wallet:lyd')}`).waitFor();
    await phone.wait(1000);
    const before = phone.announced().length;
    await phone.press('AppointmentWizard:payNow');
    await phone.see('AppointmentsScreen:bookSuccess');
    assert.deepEqual(phone.announced().slice(before), [t('AppointmentWizard:sending')]);

    const appointments = await api<AppointmentDTO[]>(patient, 'GET', '/api/appointment/patient/view/');
    const booked = appointments.filter(({ problemDetails }) => problemDetails === PROBLEM);
    assert.equal(booked.length, 1);
    assert.match(booked[0]?.startTime ?? '', /^10-.* 14:30:00$/);
  },
);

road('a patient with a screen reader hears the step of a tour', async ({ openPhone }) => {
  const phone = await openPhone({ as: patient });
  await phone.tab('Screen:book').click();
  const spoken = await phone.until('an announcement', () => phone.announced()[0]);
  await phone.text(spoken.trim()).waitFor();
});
