import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import { demoAccounts } from '../backend/demoAccounts';
import { cards, openLists } from './support/appointmentPages';
import { checkPage } from './support/checkPage';
import { scrollUntil } from './support/doctorSearch';
import { journey } from './support/journey';
import { connectionLost } from './support/loseAnswer';
import { measureMemory } from './support/measureMemory';
import type { Phone } from './support/Phone';

const amal = demoAccounts.patient;
const LISTS = /appointment\/all\/paginated/;
const NAMES = {
  en: { omar: 'Omar El Fitouri', tariq: 'Tariq Obeidi', paediatrics: 'Paediatrics' },
  ar: { omar: 'عمر الفيتوري', tariq: 'طارق العبيدي', paediatrics: 'طب الأطفال' },
};

const dialog = ({ page }: Phone) => page.getByRole('dialog').last();
const hasCards = (phone: Phone, count: number) =>
  cards(phone)
    .nth(count)
    .waitFor({ state: 'hidden' })
    .then(() =>
      cards(phone)
        .nth(count - 1)
        .waitFor(),
    );

async function choose(phone: Phone, picker: TranslationKey, name: string) {
  await dialog(phone)
    .getByRole('button', { name: phone.t(picker) })
    .click();
  await dialog(phone).getByText(name, { exact: true }).click();
}

journey(
  'a patient searches, filters and pages through a long history of appointments',
  async ({ openPhone, language }) => {
    const phone = await openPhone({ as: amal });
    const { page } = phone;
    const names = NAMES[language];
    const search = phone.field(phone.t('AppointmentsScreen:searchByDoctor'));
    // We turn the list of specialities round: the app must not take a place in the list for an id.
    await page.route(/speciality\/getall/, async (route) =>
      route.fulfill({ json: (await (await route.fetch()).json()).reverse() }),
    );
    await openLists(phone);

    await page.route(LISTS, connectionLost, { times: 1 });
    await phone.tab('AppointmentsScreen:history').click();
    await phone.see('Generic:error');
    await phone.screenshot('appointments-failed');
    await phone.press('Generic:refresh');

    await phone.press('doctorFilter:filterBy');
    await choose(phone, 'appointmentFilter:doctorSpeciality', names.paediatrics);
    await checkPage(phone, 'appointments-filter');
    // The filter is closed without being applied. What was chosen is still there when it opens again.
    await phone.press('notificationsScr:close');
    await phone.press('doctorFilter:filterBy');
    await phone.press('doctorFilter:showResults');
    await hasCards(phone, 1);
    await phone.text(names.tariq).waitFor();
    await search.fill('R&D');
    await phone.see('AppointmentsScreen:noDataFound');
    await checkPage(phone, 'appointments-no-match');
    await phone.press('doctorProfile:clearAll');

    const name = names.omar.split(' ')[0]!;
    await search.fill(` ${name} `);
    await phone.press('doctorFilter:filterBy');
    await choose(phone, 'appointmentFilter:status', phone.t('appointmentCard:conducted'));
    await choose(phone, 'AppointmentWizardDetails:appointmentType', phone.t('appointmentFilter:online'));
    let secondPage = '';
    page.on(
      'request',
      (request) => void (/pageNumber=1.*Status/.test(request.url()) && (secondPage = request.url())),
    );
    await phone.press('doctorFilter:showResults');
    await scrollUntil(phone, () => !!secondPage);
    assert.equal(
      decodeURIComponent(new URL(secondPage).search),
      `?isPrevious=true&pageNumber=1&appointmentType=online&appointmentStatus=5&doctorName=${name}`,
    );

    await page.route(LISTS, (route) => route.fulfill({ json: { content: [], number: 0, last: true } }));
    await phone.tab('tabs:today').click();
    assert.equal(await search.inputValue(), '');
    await phone.press('appointmentCard:viewUpcoming');
    await phone.press('appointmentCard:viewHistory');
    await phone.see('appointmentCard:noHistory');
    await checkPage(phone, 'appointments-empty');
    await phone.press('profileScreen:bookAppointment');
    await phone.onRoute('BookAppointmentOption');
  },
  { extraAppointments: 40 },
);

journey(
  'a patient pages through 1,000 past appointments with few cards drawn and level memory',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: amal });
    await openLists(phone);
    const firstPage = phone.page.waitForResponse(/isPrevious/);
    await phone.tab('AppointmentsScreen:history').click();
    const { totalPages, totalElements } = await (await firstPage).json();
    assert.ok(totalElements >= 1000);
    const asked: string[] = [];
    phone.page.on('response', (response) => LISTS.test(response.url()) && asked.push(response.url()));

    let mostCards = 0;
    async function scrollToPage(number: number) {
      await scrollUntil(phone, async () => {
        mostCards = Math.max(mostCards, await cards(phone).count());
        return asked.length >= number;
      });
      return measureMemory(phone.page);
    }
    const early = await scrollToPage(Math.floor(totalPages / 5));
    const late = await scrollToPage(totalPages - 1);
    console.info(JSON.stringify({ mostCards, after200: early, after1000: late }));

    assert.equal(new Set(asked).size, asked.length);
    assert.ok(mostCards <= 30, `${mostCards} cards were drawn at once`);
    assert.ok(late.megabytes - early.megabytes < 3, 'the heap grows with the list');
  },
  { languages: ['en'], extraAppointments: 1000 },
);
