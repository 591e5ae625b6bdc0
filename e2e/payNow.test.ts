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

interface Road {
  /** What stands above the button at first, and what the server would take by then. */
  shown: string;
  due: string;
  charged: Usd;
  country?: 'TN';
  /** A code that came with a link. */
  linked?: string;
  /** From the first step to the checkout. */
  choose(wizard: ClinicWizard, phone: Phone): Promise<void>;
  /** An old rate, until the checkout shows. */
  oldRate?: [address: RegExp, rate: number];
  change?(api: JourneyTools['api'], wizard: Wizard, phone: Phone): Promise<void>;
}

const online =
  (mode: 'video' | 'chat', doctor = doctors.for10) =>
  async (wizard: ClinicWizard) => {
    await wizard.open(doctor);
    await wizard.fillIn(mode, 'A cough');
  };

const roads: Record<string, Road> = {
  "a doctor's fee, by messages": {
    shown: '48.5 LYD',
    due: '97.0 LYD',
    charged: 20,
    choose: online('chat'),
    change: (api) => changeFees(api, doctors.for10, 20),
  },
  // 15 dollars without the 5 of the code come to what 10 did before.
  "a doctor's fee, while a code is typed and not applied": {
    shown: '48.5 LYD',
    due: '48.5 LYD',
    charged: 15,
    choose: online('chat'),
    async change(api, wizard) {
      await wizard.code().fill('WELCOME');
      await changeFees(api, doctors.for10, 15);
    },
  },
  'a free visit, to one that a code from a link lowers': {
    shown: '0.0 LYD',
    due: '72.5 LYD',
    charged: 20,
    linked: 'WELCOME',
    choose: online('chat', doctors.free),
    change: (api) => changeFees(api, doctors.free, 20),
  },
  'a slot, for a dearer one at the same hour, after a try that failed': {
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
  'a slot at a clinic': {
    shown: '82.5 LYD',
    due: '107.0 LYD',
    charged: 22,
    async choose(wizard, phone) {
      await searchClinicsBy(phone, 'doctor');
      // The list begins with whoever is free next.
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
  roads,
)) {
  journey(
    `nothing is paid but what stood above the button, when it changes: ${what}`,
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
      await phone.screenshot(`pay-now-${Object.keys(roads).indexOf(what)}`);

      await loseAnswer(phone, BOOK);
      await phone.button('Pay Now').dblclick();
      await wizard.booked();
      assert.equal((await wizard.theAppointment('A cough')).fee, charged);
    },
    { languages: ['en'], country },
  );
}
