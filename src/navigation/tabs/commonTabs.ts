import { BookAppointmentStack } from '../stacks/BookAppointmentStack';
import { HelpStack } from '../stacks/HelpStack';
import { OffersTab } from './OffersTab';
import type { Tab } from './Tab';

export const bookingTab: Tab = {
  name: 'BookAppointment',
  content: BookAppointmentStack,
  label: 'Screen:book',
  icon: 'booking',
  centre: true,
};
export const helpTab: Tab = {
  name: 'SupportStack',
  content: HelpStack,
  label: 'loginScreen:help',
  icon: 'help',
};

/** The five tabs of a signed-in user. The three that differ between patients and doctors are passed in. */
export const dashboardTabs = (home: Tab['content'], centre: Tab, more: Tab['content']): Tab[] => [
  { name: 'Home', content: home, label: 'Screen:home', icon: 'home' },
  { name: 'Offers', content: OffersTab, label: 'Screen:offers', icon: 'offers' },
  centre,
  helpTab,
  { name: 'More', content: more, label: 'Screen:more', icon: 'more' },
];
