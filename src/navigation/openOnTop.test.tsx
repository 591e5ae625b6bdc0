/*
 * Runs `openOnTop` against real navigators: a root stack, three tabs, and a stack inside two of
 * them. The small screens hand their own closing functions out to variables, so a test can act as
 * the page would. Each test moves step by step and then compares the route on show, and often a
 * tab's whole stack, with what a user should find.
 */
import { NavigationContainer, StackActions, useNavigation } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { useLeavePage } from '@/components/useLeavePage';
import { useStepsOnBack } from '@/components/useStepsOnBack';
import { store } from '@/store/store';
import { navigationRef } from './navigationRef';
import { openOnTop } from './openOnTop';
import { createStack } from './stacks/createStack';
import type { Tab } from './tabs/Tab';
import { Tabs } from './tabs/Tabs';

const Plain = () => null;
let closeForm: () => void;
function Form() {
  const leave = useLeavePage('Profile');
  // `void` matters: an effect that returned `leave` would have React call it as its clean-up, and
  // the form would close by itself. With no dependency list, the variable follows the latest
  // render.
  useEffect(() => void (closeForm = leave));
  return null;
}
let closeVisitsForm: () => void;
function VisitsForm() {
  // Names a certain visit as the page to leave for, so a test can put another visit's page beneath
  // the form.
  const leave = useLeavePage('Prescription', { appointmentId: 1004 });
  useEffect(() => void (closeVisitsForm = leave));
  return null;
}
let goBack: () => void;
function Notifications() {
  const navigation = useNavigation();
  useEffect(() => void (goBack = navigation.goBack));
  return null;
}
function SecondStep() {
  // Starts past the first step, so the first Back has a step to return to. That sets the flag,
  // `stepBack` becomes undefined, and the next Back leaves the page.
  const [isFirst, setFirst] = useState(false);
  useStepsOnBack({ stepBack: isFirst ? undefined : () => setFirst(true) });
  return null;
}

const home = createStack([
  { name: 'Profile', screen: () => Plain },
  { name: 'AddPrescription', screen: () => Form },
  { name: 'Prescription', screen: () => Plain },
  { name: 'Requisition', screen: () => VisitsForm },
  { name: 'Encounter', screen: () => Plain },
]);
const more = createStack([
  { name: 'Menu', screen: () => Plain },
  { name: 'Settings', screen: () => Plain },
  { name: 'Notifications', screen: () => Notifications },
  { name: 'ChangePhoneNumber', screen: () => SecondStep },
]);
/**
 * 'Offers' has a plain component and no stack, so it can be opened only as a tab.
 */
const tabs: Tab[] = [
  { name: 'Home', content: home, label: 'Screen:home', icon: 'home' },
  { name: 'More', content: more, label: 'Screen:more', icon: 'more' },
  { name: 'Offers', content: Plain, label: 'Screen:offers', icon: 'offers' },
];

const Dashboard = () => <Tabs tabs={tabs} barStyle={{}} />;
const Root = createStack([{ name: 'Patient-Dashboard', screen: () => Dashboard }]);

const shown = () => navigationRef.getCurrentRoute()?.name;
/**
 * Place 0 is Home and 1 is More. The result is undefined while that tab's stack is not mounted.
 */
const stackOf = (place: number) =>
  navigationRef.getRootState()?.routes[0]?.state?.routes?.[place]?.state?.routes?.map(({ name }) => name);
/**
 * Awaiting `act` lets state updates and effects finish before the next step or check reads the
 * navigators.
 */
const step = (move: () => void) => act(async () => move());

// Each test mounts the navigators anew, so the stacks start at Profile and Menu. The store is the
// app's own and is shared by the tests.
beforeEach(() => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <Root />
      </NavigationContainer>
    </Provider>,
  );
});

test('a page opened by a notification closes no other, and Back returns to the previous tab', async () => {
  await step(() => navigationRef.navigate('Settings'));
  await step(() => navigationRef.navigate('AddPrescription' as never));
  await step(() => openOnTop('Prescription'));
  // The page is in view already, so the second request only sets its parameters again: the stack
  // holds three pages, not four.
  await step(() => openOnTop('Prescription'));
  expect(stackOf(0)).toEqual(['Profile', 'AddPrescription', 'Prescription']);

  // Crosses from Home to More. Settings stays under the new page, and Back must both remove
  // Notifications and show Home again.
  await step(() => openOnTop('Notifications'));
  expect([shown(), stackOf(1)]).toEqual(['Notifications', ['Menu', 'Settings', 'Notifications']]);
  await step(goBack);
  expect([shown(), stackOf(1)]).toEqual(['Prescription', ['Menu', 'Settings']]);
  // No tab holds this route, so nothing opens.
  expect(openOnTop('Calendar')).toBe(false);

  // Leaves More, with Settings on top, as the tab in view. Back from Offers must return there and
  // not to Home, the first tab.
  await step(() => navigationRef.navigate('More' as never));
  await step(() => openOnTop('Offers'));
  await step(() => navigationRef.goBack());
  expect(shown()).toBe('Settings');
});

test('Back on a page opened by a notification leads to its first step, then to the page before', async () => {
  await step(() => openOnTop('ChangePhoneNumber'));
  await step(() => navigationRef.goBack());
  expect(shown()).toBe('ChangePhoneNumber');
  await step(() => navigationRef.goBack());
  expect(shown()).toBe('Profile');
});

test('a form that closes itself does not close the page that was opened over it', async () => {
  await step(() => navigationRef.navigate('AddPrescription' as never));
  await step(() => openOnTop('Prescription'));
  // The form is in the middle of the stack by now, so only its own entry may go.
  await step(() => closeForm());
  expect([shown(), stackOf(0)]).toEqual(['Prescription', ['Profile', 'Prescription']]);
});

test("asking for a visit's page never shows another's, and a closed form shows what it covered", async () => {
  const open = (name: 'Prescription' | 'Requisition', appointmentId: number) =>
    step(() => navigationRef.navigate(name, { appointmentId }));
  const visit = () => (navigationRef.getCurrentRoute()?.params as { appointmentId: number }).appointmentId;
  // The form belongs to visit 1004 but covers the page of 1016. Closing it must uncover 1016,
  // though the form asks for the same route with another visit.
  await open('Prescription', 1016);
  await step(() => openOnTop('Requisition', { appointmentId: 1004 }));
  await step(() => closeVisitsForm());
  expect([shown(), visit()]).toEqual(['Prescription', 1016]);

  // From Profile, Prescription 1016 and Requisition 1004, asking for Prescription 1004 adds a
  // page. Asking for Requisition 1004 then returns to the one already there and drops what was
  // above it. After Prescription 1004 is added once more, two steps back pass the form and end at
  // 1016.
  await step(() => openOnTop('Requisition', { appointmentId: 1004 }));
  await open('Prescription', 1004);
  await open('Requisition', 1004);
  expect(stackOf(0)).toEqual(['Profile', 'Prescription', 'Requisition']);
  await open('Prescription', 1004);
  await step(() => navigationRef.goBack());
  await step(() => navigationRef.goBack());
  expect([shown(), visit()]).toEqual(['Prescription', 1016]);
});

test('asking for the home page goes back to it, and pressing the open tab again ends no call', async () => {
  await step(() => openOnTop('Prescription'));
  // Profile is already at the bottom of the stack, so this goes back to it instead of adding a
  // second one.
  await step(() => navigationRef.navigate('Profile'));
  expect(stackOf(0)).toEqual(['Profile']);

  await step(() => navigationRef.navigate('Encounter' as never));
  await step(() => openOnTop('Prescription'));
  // This is the action that a press on the open tab sends. It would normally leave only Profile,
  // but here it must stop at the call, removing just the page above it.
  await step(() => navigationRef.dispatch(StackActions.popToTop()));
  expect(stackOf(0)).toEqual(['Profile', 'Encounter']);
});
