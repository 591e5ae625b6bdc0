import assert from 'node:assert/strict';
import type { RouteName } from '@/foundation/routes';
import { RouteNames } from '@/foundation/routes/RouteNames';
import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { toursSeen } from './support/Wizard';

interface NavigatorState {
  routeNames: RouteName[];
  index: number;
  routes: { name: RouteName; state?: NavigatorState }[];
}

const ROOT: RouteName[] = ['SplashVideo', 'Onboarding', 'Language', 'NotAuthStack'];
const UNREGISTERED: RouteName[] = ['Support', 'AppointmentSummary', 'SelectTime'];

/** The navigators on show, from the tabs inwards. */
async function navigators(phone: Phone) {
  const path: NavigatorState[] = [];
  let state = await phone.page.evaluate<NavigatorState | undefined>('vireta.navigation.getRootState()');
  while ((state = state?.routes[state.index]?.state)) path.push(state);
  return path;
}

const shownRoutes = async (phone: Phone) =>
  (await navigators(phone)).map((state) => state.routes[state.index]?.name).join(' > ');

async function shows(phone: Phone, routes: string) {
  for (let tries = 0; tries < 100 && !`${await shownRoutes(phone)} > `.startsWith(`${routes} > `); tries++)
    await phone.page.waitForTimeout(50);
  assert.match(await shownRoutes(phone), new RegExp(`^${routes}( > |$)`));
}

/** Opens each further route of the innermost stack, and of the stacks inside it, and leaves it by its own back control. */
async function walk(phone: Phone, params: object, seen: Set<RouteName>) {
  const path = await navigators(phone);
  const home = await shownRoutes(phone);
  const [first, ...others] = path.length > 1 ? path.at(-1)!.routeNames : [];
  if (first) seen.add(first);

  for (const name of others) {
    await phone.open(name, params);
    await shows(phone, home.replace(/[^>]+$/, ` ${name}`));
    seen.add(name);
    if ((await navigators(phone)).length > path.length) await walk(phone, params, seen);
    if (name === 'Login' || name === 'Register') await phone.open('Landing');
    else await phone.press(name === 'BookOnlineAppointment' ? 'AppointmentWizard:back' : 'Generic:goBack');
    await shows(phone, home);
  }
}

journey('every route of the three trees can be reached and left again', async ({ openPhone, api }) => {
  const profile = await api(demoAccounts.patient, 'GET', '/api/doctor/get/21');
  const seen = new Set([...ROOT, ...UNREGISTERED]);

  await Promise.all(
    [undefined, demoAccounts.patient, demoAccounts.doctor].map(async (as) => {
      const phone = await openPhone({ as, stored: toursSeen });
      for (const [index, tab] of (await navigators(phone))[0]!.routeNames.entries()) {
        await phone.page.getByRole('tablist').last().getByRole('tab').nth(index).click();
        await shows(phone, tab);
        seen.add(tab);
        await walk(phone, { profile, specialityId: 3, appointmentId: 1001 }, seen);
      }
    }),
  );

  assert.deepEqual(
    Object.values(RouteNames).filter((name) => !seen.has(name)),
    [],
  );
});

journey(
  'a route is found from another tab, and asking for it again goes back to it',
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
