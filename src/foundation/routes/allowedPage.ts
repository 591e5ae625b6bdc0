import type { RouteName } from './RouteParams';

/** The only routes that a push, a notification or a banner may open. None of them needs parameters. */
const ALLOWED_PAGES = [
  'AddCreditMiza',
  'AddCreditTadawul',
  'Appointments',
  'BookAppointment',
  'Calendar',
  'Conversations',
  'Help',
  'Instruction',
  'Notifications',
  'Offers',
  'PersonalProfile',
  'Records',
  'Settings',
  'Specialities',
  'Wallet',
] as const satisfies RouteName[];

/** The route that a page name from outside stands for, if it is one that may be opened. */
export const allowedPage = (pageName: unknown) => ALLOWED_PAGES.find((name) => name === pageName);
