/*
 * Checks how a guest's search for a doctor copes with failures, late answers and a very long list.
 * The journeys record the query of each request for doctors and compare that record at the end,
 * which shows repeated or needless requests that the screen would hide. Two of them install a fake
 * clock, so that time-outs and the search delay pass at once; the third measures memory and runs
 * on real time. A request is held before the action that sends it, and then released, failed or
 * left to time out.
 */
import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';
import {
  DOCTOR_PAGES,
  doctorCard,
  doctorCards,
  doctorQueries,
  GENERAL_MEDICINE,
  scrollUntil,
} from './support/doctorSearch';
import { holdNext } from './support/holdNext';
import { journey, type JourneyTools } from './support/journey';
import { measureMemory } from './support/measureMemory';
import type { Phone } from './support/Phone';

/**
 * The wait between typing and the search being sent. A stopped clock is moved on by this much to
 * bring a pending search due.
 */
const SEARCH_DELAY_MS = 2000;
/**
 * The wait after which the app gives up on a request. One fault moves the clock on by this much
 * instead of answering.
 */
const TIME_OUT_MS = 30_000;

/** A guest at the booking options. With `clock`, the journey can skip time. */
async function openGuest({ openPhone }: JourneyTools, clock = true) {
  const phone = await openPhone({
    stored: { BookAppointmentOptionsOverlay: 'true' },
    // The clock must be installed before the app loads, or timers that it has already started
    // would stay on real time.
    before: async (page) => clock && page.clock.install(),
  });
  await phone.tab('Screen:book').click();
  await phone.see('BookAppointment:virtual');
  return phone;
}

const loading = (phone: Phone) =>
  phone.page
    .getByRole('progressbar', { name: phone.t('Generic:loading') })
    .filter({ visible: true })
    .first();

/** Lets one read fail in every way, with a retry after each, and then lets it through. */
async function failThenRecover(
  phone: Phone,
  name: string,
  address: RegExp,
  start: (asked: () => boolean) => Promise<unknown>,
) {
  // In turn: a server error, a good status with a web page in place of data, no connection, and no
  // answer at all. The last one leaves the held request open and lets the app's own time-out end
  // it.
  const faults = [
    (route: Route) => route.fulfill({ status: 500, json: { error: 'down' } }),
    (route: Route) => route.fulfill({ contentType: 'text/html', body: '<h1>Hotel network</h1>' }),
    (route: Route) => route.abort('internetdisconnected'),
    () => phone.page.clock.fastForward(TIME_OUT_MS),
  ];
  // Looks for the button next to the alert, so that another refresh button on the page is not
  // pressed by mistake.
  const retry = () =>
    phone.page
      .getByRole('alert')
      .locator('..')
      .getByRole('button', { name: phone.t('Generic:refresh') })
      .click();

  for (const [turn, fault] of faults.entries()) {
    let asked = false;
    // Awaited before the start or retry, so the request cannot get away before the hold is set.
    // The flag turns true when the request arrives, which tells a start that scrolls when to stop.
    const request = (await holdNext(phone.page, address)).request.finally(() => (asked = true));
    // Only the first request comes from the guest's own action. The other three come from the
    // retry button shown by the fault before.
    await (turn === 0 ? start(() => asked) : retry());
    await loading(phone).waitFor();
    if (turn === 0) await phone.screenshot(`${name}-loading`);
    await fault(await request);
    await phone.see('Generic:error');
  }
  await phone.text(phone.t('Generic:error')).scrollIntoViewIfNeeded();
  await phone.screenshot(`${name}-failed`);
  // No hold is set for this fifth request, so it reaches the backend and clears the error.
  await retry();
  await phone.gone('Generic:error');
}

journey(
  'a guest who looks for a doctor is told of every failure, and goes on by a retry',
  async (tools) => {
    const phone = await openGuest(tools);
    const queries = doctorQueries(phone);

    await failThenRecover(phone, 'specialities', /getDoctorCount$/, () =>
      phone.text(phone.t('BookAppointment:virtual')).click(),
    );
    await failThenRecover(phone, 'doctors', DOCTOR_PAGES, () => phone.text('الطب العام').click());
    await doctorCards(phone).first().waitFor();
    // The next page is asked for by scrolling and not by a press, so the scroll goes on until the
    // held request is seen.
    await failThenRecover(phone, 'next-page', DOCTOR_PAGES, (asked) => scrollUntil(phone, asked));
    // The error goes as soon as the retry starts. The record is read only when loading has ended
    // as well.
    await loading(phone).waitFor({ state: 'hidden' });
    // Four failures and one success for each page: nothing is asked again by itself.
    assert.deepEqual(queries, [
      ...Array(5).fill('specialityId=1'),
      ...Array(5).fill('specialityId=1&pageNumber=1'),
    ]);

    await failThenRecover(phone, 'doctor-page', /\/api\/doctor\/get\//, () =>
      doctorCards(phone).last().getByRole('button').first().click(),
    );
    await phone.see('doctorProfile:reviews');
  },
  { languages: ['ar'] },
);

journey(
  'a guest sees the doctors last asked for, whatever older search or answer comes late',
  async (tools) => {
    const phone = await openGuest(tools);
    const { page } = phone;
    const queries = doctorQueries(phone);
    const search = phone.field('Search by Doctor Name');

    // The unfiltered list is held back until Maha's card is shown, so its answer is the older one
    // and comes last.
    const { request: firstList } = await holdNext(page, DOCTOR_PAGES);
    await phone.open('DoctorsListing', GENERAL_MEDICINE);
    await search.fill('Maha');
    await doctorCard(phone, 'Maha Najjar').waitFor();
    await (await firstList).continue();
    // As soon as the search changes, the doctors found before disappear.
    await search.fill('');
    await doctorCards(phone).first().waitFor({ state: 'hidden' });
    await loading(phone).waitFor();
    // Typed again before the delay has passed, so the empty search is never sent. The record at
    // the end has Maha twice with nothing in between.
    await search.fill('Maha');
    await doctorCard(phone, 'Maha Najjar').waitFor();

    const { request: mahasPage } = await holdNext(page, /\/api\/doctor\/get\//);
    await phone.text('Maha Najjar').click();
    // The request must be on its way before the guest moves on, or there would be no late answer
    // to test.
    await mahasPage;
    await phone.open('ViewDoctorProfile', { doctorId: '22' });
    await phone.text('Hana Gharbi').waitFor();
    // The wait for the response is set up first, and only then is the request released, so a quick
    // answer is not missed.
    await Promise.all([page.waitForResponse(/\/api\/doctor\/get\//), (await mahasPage).continue()]);
    await phone.see('doctorProfile:reviews');
    assert.equal(await phone.text('Maha Najjar').count(), 0);
    // Going back finds the list still narrowed to Maha, and the record shows that it was not
    // fetched again.
    await phone.press('Generic:goBack');
    await doctorCard(phone, 'Maha Najjar').waitFor();
    assert.equal(await doctorCards(phone).count(), 1);

    // We stop the clock, so that even a slow machine presses Apply before the delayed search is sent.
    await page.clock.pauseAt((await page.evaluate<number>('Date.now()')) + TIME_OUT_MS);
    await search.fill('Rim');
    // The click is dispatched straight to the button, without the checks that Playwright makes
    // before a normal click.
    await phone.button('Filters').dispatchEvent('click');
    await phone.button('Apply').dispatchEvent('click');
    // The clock stands still, so this card can only come from Apply. When the delay then runs out,
    // Rim must not be asked for a second time.
    await doctorCard(phone, 'Rim Ayari').waitFor();
    await page.clock.runFor(SEARCH_DELAY_MS);
    await search.fill('Ziad');
    // The guest leaves while the search for Ziad is still waiting. Its delay then runs out, and no
    // query for Ziad may follow.
    await phone.button(phone.t('Generic:goBack')).dispatchEvent('click');
    await search.waitFor({ state: 'hidden' });
    await page.clock.runFor(SEARCH_DELAY_MS);
    await page.clock.resume();

    let visits = 0;
    // The first visit finds an empty list of specialities, which is a good answer and not a
    // failure. The refresh must ask again, which makes two visits.
    await page.route(/getDoctorCount$/, (route) =>
      ++visits === 1 ? route.fulfill({ json: [] }) : route.continue(),
    );
    await phone.text('Virtual Appointment').click();
    await phone.see('registerScreen:specialtyNotFound');
    await phone.press('Generic:refresh');
    await phone.text('Cardiology').waitFor();
    assert.equal(visits, 2);
    assert.deepEqual(queries, [
      'specialityId=1',
      'specialityId=1&fullName=Maha',
      'specialityId=1&fullName=Maha',
      'specialityId=1&fullName=Rim',
    ]);
  },
  { languages: ['en'] },
);

journey(
  'a guest scrolls to the end of 500 doctors with few cards drawn and level memory',
  async (tools) => {
    const phone = await openGuest(tools, false);
    const queries = doctorQueries(phone);
    // Listening starts before the page opens, since the totals are read from the very first
    // answer.
    const firstPage = phone.page.waitForResponse(DOCTOR_PAGES);
    await phone.open('DoctorsListing', GENERAL_MEDICINE);
    const { totalPages, totalElements } = await (await firstPage).json();
    assert.ok(totalElements >= 500);
    // We wait for the last page that the list itself gets. Another request
    // could find another order, which can change whenever a slot begins.
    const lastPage = phone.page.waitForResponse(new RegExp(`pageNumber=${totalPages - 1}$`), { timeout: 0 });

    let mostCards = 0;
    const scrollTo = (reached: () => boolean | Promise<boolean>) =>
      scrollUntil(phone, async () => {
        // Counted at each step of the scroll, since a peak in the middle would not show at the
        // end.
        mostCards = Math.max(mostCards, await doctorCards(phone).count());
        return reached();
      });

    // More than ten requests means that the list is well under way. Memory is first measured here,
    // so that the cost of starting up does not count as growth.
    await scrollTo(() => queries.length > 10);
    const early = await measureMemory(phone.page);
    await scrollTo(() => queries.length === totalPages);
    const last = (await (await lastPage).json()).content.at(-1);
    // Asking for the last page is not enough: its last doctor must come into view before memory is
    // measured again.
    await scrollTo(() => phone.text(`${last.firstName} ${last.lastName}`).isVisible());
    const late = await measureMemory(phone.page);
    console.info(JSON.stringify({ mostCards, after100: early, after500: late }));

    // A set drops repeats, so equal sizes mean that no page was asked for twice.
    assert.equal(new Set(queries).size, queries.length);
    assert.ok(mostCards <= 50, `${mostCards} cards were drawn at once`);
    assert.ok(late.megabytes - early.megabytes < 3, 'the heap grows with the list');
  },
  { languages: ['en'], extraDoctors: 487 },
);
