import assert from 'node:assert/strict';
import type { NavigationState } from '@react-navigation/native';
import type { RouteName } from '@/foundation/routes';
import { demoAccounts } from '../../../backend/demoAccounts';
import { visitTo } from '../../support/routeTable';
import { toursSeen } from '../../support/Wizard';
import type { PlayedPhone } from '../PlayedPhone';
import { road } from '../road';

/** The navigators on show, from the tabs inwards. */
function navigators(phone: PlayedPhone) {
  const path: NavigationState[] = [];
  let state: NavigationState | undefined = phone.navigation.getRootState();
  while ((state = state?.routes[state.index]?.state as NavigationState | undefined)) path.push(state);
  return path;
}

const shownRoutes = (phone: PlayedPhone) => navigators(phone).map(({ routes, index }) => routes[index]?.name);

for (const visitor of ['guest', 'patient', 'doctor'] as const)
  road(`a ${visitor} can reach and leave every route`, async ({ openPhone, api }) => {
    const account = visitor === 'guest' ? undefined : demoAccounts[visitor];
    const phone = await openPhone({ as: account, stored: toursSeen });

    /** If the page on show is the first of a stack not yet walked, opens the other pages of that stack. */
    async function walk(depth: number) {
      const path = navigators(phone);
      const home = shownRoutes(phone);
      const others = path.length > depth ? (path.at(-1)!.routeNames.slice(1) as RouteName[]) : [];

      for (const name of others) {
        const { params, leaveBy } = await visitTo(name, visitor, (address) => api(account, 'GET', address));
        await phone.open(name, params);
        assert.equal(shownRoutes(phone)[path.length - 1], name);
        await walk(path.length);
        if (leaveBy === 'systemBack') phone.navigation.goBack();
        else for (const button of leaveBy) await phone.press(button);
        await phone.until(`the way back from ${name}`, () => String(shownRoutes(phone)) === String(home));
      }
    }

    for (const tab of navigators(phone)[0]!.routeNames as RouteName[]) {
      await phone.open(tab);
      assert.equal(shownRoutes(phone)[0], tab);
      await walk(1);
    }
  });
