import assert from 'node:assert/strict';
import type { Usd } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { changeFees } from './support/changeFees';
import { ClinicWizard, searchClinicsBy } from './support/ClinicWizard';
import { journey, type JourneyTools } from './support/journey';
import { loseAnswer, serverDown } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { doctors, toursSeen, type Wizard } from './support/Wizard';

const amal = demoAccounts.patient;
const BOOK = /patient\/add/;
const ZAHRA = 'Zahrat Al Bahr Clinic';

interface Case {
  /** The total above "Pay Now" at first. `due` is the one that the server would take after the change. */
  shown: string;
  due: string;
  charged: Usd;
  country?: 'TN';
  /** A code that came with a link. */
  linked?: string;
  /** Goes from the first step to the checkout. */
  choose(wizard: ClinicWizard, phone: Phone): Promise<void>;
  /** The server gives this old rate until the checkout shows. */
  oldRate?: [address: RegExp, rate: number];
  change?(api: JourneyTools['api'], wizard: Wizard, phone: Phone): Promise<void>;
}

const online =
  (mode: 'video' | 'chat', doctor = doctors.for10) =>
  async (wizard: ClinicWizard) => {
    await wizard.open(doctor);
    await wizard.fillIn(mode, 'A cough');
  };

const cases: Record<string, Case> = {
  "the doctor's fee for messages": {
    shown: '48.5 LYD',
    due: '97.0 LYD',
    charged: 20,
    choose: online('chat'),
    change: (api) => changeFees(api, doctors.for10, 20),
  },
  // The fee rises from 10 to 15 dollars, and the code takes 5 off.
  // The total is the same, but the patient must agree to it again.
  "the doctor's fee, while a code is typed and not applied": {
    shown: '48.5 LYD',
    due: '48.5 LYD',
    charged: 15,
    choose: online('chat'),
    async change(api, wizard) {
      await wizard.code().fill('WELCOME');
      await changeFees(api, doctors.for10, 15);
    },
  },
  'a visit that was free gets a fee, which a code from a link lowers': {
    shown: '0.0 LYD',
    due: '72.5 LYD',
    charged: 20,
    linked: 'WELCOME',
    choose: online('chat', doctors.free),
    change: (api) => changeFees(api, doctors.free, 20),
  },
  'the fee of the slot, after a try that failed': {
    shown: '48.5 LYD',
    due: '97.0 LYD',
    charged: 20,
    choose: online('video'),
    async change(api, _, phone) {
      await phone.page.route(
        BOOK,
        (route) => changeFees(api, doctors.for10, 20).then(() => serverDown(route)),
        { times: 1 },
      );
    },
  },
  'the fee of a slot at a clinic': {
    shown: '82.5 LYD',
    due: '107.0 LYD',
    charged: 22,
    async choose(wizard, phone) {
      await searchClinicsBy(phone, 'doctor');
      // We look for the doctor by name, since the list begins with whoever is free next.
      await phone.field('Search by Doctor Name').fill('Tariq Obeidi');
      await wizard.start('Tariq Obeidi');
      await wizard.chooseQuickDate();
      await wizard.chooseSlot('10:30', ZAHRA);
      await wizard.finish('A cough');
    },
    change: (api) => changeFees(api, doctors.for10, 20, 1),
  },
  'the exchange rate': {
    shown: '40.0 LYD',
    due: '48.5 LYD',
    charged: 10,
    choose: online('video'),
    oldRate: [/conversion\/rate/, 4],
  },
  "the country's rate": {
    shown: '$10.0',
    due: '$11.0',
    charged: 11,
    country: 'TN',
    choose: online('video'),
    oldRate: [/feeFluctuation/, 0],
  },
};

for (const [what, { shown, due, charged, country, linked, choose, oldRate, change }] of Object.entries(
  cases,
)) {
  journey(
    `a patient pays no changed total before it has been shown: ${what}`,
    async ({ openPhone, api }) => {
      const phone = await openPhone({
        as: amal,
        stored: { ...toursSeen, ...(linked && { promo: JSON.stringify(linked) }) },
        before: async (page) =>
          oldRate && page.route(oldRate[0], (route) => route.fulfill({ json: oldRate[1] })),
      });
      const { page } = phone;
      const wizard = new ClinicWizard(phone, api, amal);
      const total = (text: string) =>
        page.getByRole('group', { name: 'Total' }).getByText(text, { exact: true }).waitFor();
      await choose(wizard, phone);
      await total(shown);
      if (oldRate) await page.unroute(oldRate[0]);
      await change?.(api, wizard, phone);

      await wizard.pay();
      await phone.see('AppointmentWizard:feeChanged');
      await total(due);
      assert.deepEqual(await wizard.appointmentsAbout('A cough'), []);
      await phone.screenshot(`pay-now-${Object.keys(cases).indexOf(what)}`);

      await loseAnswer(phone, BOOK);
      await phone.button('Pay Now').dblclick();
      await wizard.booked();
      assert.equal((await wizard.theAppointment('A cough')).fee, charged);
    },
    { languages: ['en'], country },
  );
}
