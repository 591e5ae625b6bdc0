/*
 * Plays one instant visit through on three phones that share a back end. The doctor opens a room
 * with a fee, two patients book and pay in turn, she sees the first and declines the second, and
 * the wallets then show what that did to the money. Every stage builds on the one before it: the
 * places in the queue and the final balances hold for this order of steps.
 */
import { demoAccounts } from '../backend/demoAccounts';
import { HOUR } from '../backend/model/time';
import { fact, withoutPushes } from './support/appointmentPages';
import { CallWindow } from './support/CallWindow';
import { journey, type JourneyTools } from './support/journey';
import { place } from './support/place';
import { setRoomEnd, timeZoneEarlyInTheDay } from './support/setRoomEnd';
import { signIn } from './support/signInSteps';
import { skipTours } from './support/skipTours';
import { WalletPage } from './support/WalletPage';
import { Wizard, yousef } from './support/Wizard';

const { patient: amal } = demoAccounts;
/** A doctor without other visits, which could change her wallet meanwhile. */
const salma = { ...demoAccounts.doctor, phone: '+218920000039' };
/**
 * Names as the back end's seed data spells them in each language. The app's own labels come from
 * t() instead.
 */
const seeds = {
  en: { neurology: 'Neurology', salma: 'Salma Werfalli', yousef: 'Yousef Mahdi' },
  ar: { neurology: 'طب الأعصاب', salma: 'سلمى الورفلي', yousef: 'يوسف المهدي' },
};
const options: Parameters<JourneyTools['openPhone']>[0] = {
  media: ['camera', 'microphone'],
  before: withoutPushes,
};

journey(
  'two patients queue in a new instant room: one is seen, the other declined and refunded',
  async ({ openPhone, backend, api, language }) => {
    const names = seeds[language];
    // The room's end is picked on the doctor's phone, so this phone gets a time zone of its own
    // and the patients' phones do not.
    const doctor = await openPhone({ ...options, timezoneId: timeZoneEarlyInTheDay() });
    const [first, second] = [await openPhone(options), await openPhone(options)];
    await signIn(doctor, salma);
    await doctor.press('profileScreen:instantAppointment');
    await doctor.press('DoctorInstantScreen:startInstant');
    await doctor.button(new RegExp(`^${doctor.t('DoctorInstantScreen:setFee')}`)).click();
    await doctor.text('10').click();
    await setRoomEnd(doctor);
    await doctor.press('healthRecords:save');
    await doctor.see('DoctorInstantScreen:onlineNote');

    // The patients book strictly in turn, so Amal gets place 1 and Yousef place 2. A round ends
    // when the doctor's count has risen, before the next patient starts.
    for (const [phone, account, number] of [
      [first, amal, 1],
      [second, yousef, 2],
    ] as const) {
      const wizard = new Wizard(phone, api, account);
      await skipTours(phone);
      await signIn(phone, account);
      await phone.tab('Screen:book').click();
      await phone.text(phone.t('BookAppointment:seeDoctors')).click();
      await phone.text(names.neurology).click();
      await phone.button(`${phone.t('doctorCard:join')}, ${names.salma}`).click();
      await wizard.next();
      await wizard.describe(`Complaint ${number}`);
      await wizard.toCheckout();
      await wizard.totalIs('48.5');
      await wizard.pay();
      await place(phone, number);
      await fact(doctor, 'DoctorInstantScreen:patientCount', String(number));
    }

    await doctor.press('DoctorInstantScreen:nextPatient');
    await fact(doctor, 'DoctorInstantScreen:problemDetails', 'Complaint 1');
    // Calling Amal takes her out of the queue, so Yousef moves up from place 2 to place 1.
    await place(second, 1);
    await doctor.press('AppointmentDetails:join');
    await first.see('AppointmentDetails:joinEncounter');
    await first.press('encounterScr:yes');
    // Both ends are checked while the call is still up. Hanging up needs a loop of its own, as it
    // would end the call before the doctor's phone was checked.
    for (const phone of [first, doctor]) {
      await new CallWindow(phone).sees(2);
      await new CallWindow(phone).hears();
    }
    for (const phone of [first, doctor]) {
      await phone.press('AppointmentsScreen:endCall');
      await phone.press('encounterScr:cancel');
    }

    await doctor.press('profileScreen:instantAppointment');
    await doctor.press('DoctorInstantScreen:waitingList');
    await doctor.button(`${doctor.t('AppointmentDetails:decline')}, ${names.yousef}`).click();
    await doctor.press('healthRecords:save');
    await second.see('appointmentCard:declined');
    await doctor.press('notificationsScr:close');

    // The balances are read after the back end's clock has moved on two hours. Both patients paid
    // 48.5. Yousef's 58.5 includes his refund, and the doctor's 39.0 is less than what Amal paid.
    backend.passTime(2 * HOUR);
    for (const [phone, account, left] of [
      [first, amal, '606.5'],
      [second, yousef, '58.5'],
      [doctor, salma, '39.0'],
    ] as const) {
      const wallet = new WalletPage(phone, api, account);
      await wallet.open();
      await wallet.shows('Wallet:wallet', wallet.dinars(left));
    }
  },
  { minutes: 5 },
);
