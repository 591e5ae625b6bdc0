import assert from 'node:assert/strict';
import type { RouteName } from '@/foundation/routes';
import { RouteNames } from '@/foundation/routes/RouteNames';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { journey, type JourneyTools } from './support/journey';
import { navigators, shownRoutes, shows } from './support/navigators';
import { visitTo, type Visitor } from './support/routeTable';
import { toursSeen } from './support/Wizard';

const ROOT: RouteName[] = ['SplashVideo', 'Onboarding', 'Language', 'NotAuthStack'];
const UNREGISTERED: RouteName[] = ['Support', 'AppointmentSummary', 'SelectTime'];

/** Shows every page of the visitor's tabs, and gives the names of the routes that it came through. */
async function walkAs(visitor: Visitor, { openPhone, api }: JourneyTools) {
  const account = visitor === 'guest' ? undefined : demoAccounts[visitor];
  const phone = await openPhone({
    as: account,
    stored: toursSeen,
    // Without camera and microphone an alert would come up, perhaps only over the next page.
    media: ['camera', 'microphone'],
    // The doctor's walk starts a call. The patient's walk, at the same time, would get a notification.
    before: (page) => page.routeWebSocket(/\/dev\/push$/, () => {}),
  });
  const seen: string[] = [];

  /** Runs on every page while it is on show. Here belongs what must hold on all pages. */
  async function onPage() {
    const routes = (await shownRoutes(phone)).split(' > ');
    seen.push(...routes);
    await checkPage(phone, `route-${visitor}-${routes.join('-')}`);
  }

  /**
   * Checks the page on show. If it is the first of a stack not
   * yet walked, it walks the other pages of that stack too.
   */
  async function walk(depth: number) {
    await onPage();
    const path = await navigators(phone);
    const home = await shownRoutes(phone);
    const others = path.length > depth ? path.at(-1)!.routeNames.slice(1) : [];

    for (const name of others) {
      const { params, leaveBy } = await visitTo(name, visitor, (address) => api(account, 'GET', address));
      await phone.open(name, params);
      await shows(phone, home.replace(/[^>]+$/, ` ${name}`));
      await walk(path.length);
      if (leaveBy === 'systemBack') await phone.page.evaluate('vireta.navigation.goBack()');
      else for (const button of leaveBy) await phone.press(button);
      await shows(phone, home);
    }
  }

  for (const [index, tab] of (await navigators(phone))[0]!.routeNames.entries()) {
    await phone.page.getByRole('tablist').last().getByRole('tab').nth(index).click();
    await shows(phone, tab);
    await walk(1);
  }
  return seen;
}

journey(
  'a guest, a patient and a doctor can reach and leave every route that they have',
  async (tools) => {
    const walks = (['guest', 'patient', 'doctor'] as const).map((visitor) => walkAs(visitor, tools));
    const seen = [...ROOT, ...UNREGISTERED, ...(await Promise.all(walks)).flat()];
    assert.deepEqual(
      Object.values(RouteNames).filter((name) => !seen.includes(name)),
      [],
    );
  },
  { minutes: 8 },
);

journey(
  'a doctor can open a route from another tab, and opening it again goes back to its page',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: demoAccounts.doctor });
    await phone.open('Notifications');
    await shows(phone, 'More > Notifications');
    await phone.screenshot('pending');
    await phone.open('Calendar');
    await shows(phone, 'Home > Calendar > CalendarNavigator');
    await phone.open('Wallet');
    await phone.open('Notifications');
    await phone.open('SelectTime');
    await shows(phone, 'More > Notifications');
    assert.deepEqual(
      (await navigators(phone))[1]?.routes.map(({ name }) => name),
      ['Menu', 'Notifications'],
    );
  },
);
