/*
 * Gathers the SVG files under one name each, so that a component can pick a picture by name
 * instead of importing its file. The imports are static, so using one picture brings in the whole
 * set. The type of the names is derived from the table, which keeps the two in step.
 */
import booked from '@/assets/imgs/booked.svg';
import callAtRest from '@/assets/imgs/call-at-rest.svg';
import callIn from '@/assets/imgs/call-in.svg';
import callWarning from '@/assets/imgs/call-warning.svg';
import language from '@/assets/imgs/language.svg';
import noConversations from '@/assets/imgs/no-conversations.svg';
import noRecords from '@/assets/imgs/no-records.svg';
import nothingFound from '@/assets/imgs/nothing-found.svg';
import onboarding1 from '@/assets/imgs/onboarding-1.svg';
import onboarding2 from '@/assets/imgs/onboarding-2.svg';
import onboarding3 from '@/assets/imgs/onboarding-3.svg';
import onboarding4 from '@/assets/imgs/onboarding-4.svg';
import onboarding5 from '@/assets/imgs/onboarding-5.svg';
import onboarding6 from '@/assets/imgs/onboarding-6.svg';
import oops from '@/assets/imgs/oops.svg';
import underConstruction from '@/assets/imgs/under-construction.svg';
import waitingRoom from '@/assets/imgs/waiting-room.svg';
import logo from '@/assets/imgs/logo.svg';
import logoWordmarkEn from '@/assets/imgs/logo-wordmark-en.svg';
import logoWordmarkAr from '@/assets/imgs/logo-wordmark-ar.svg';
import logoWhite from '@/assets/imgs/logo-white.svg';
import creditCard from '@/assets/imgs/credit-card.svg';
import iCash from '@/assets/imgs/icash.svg';
import localCard from '@/assets/imgs/local-card.svg';
import miza from '@/assets/imgs/miza.svg';
import otherPayments from '@/assets/imgs/other-payments.svg';
import sadad from '@/assets/imgs/sadad.svg';

/**
 * A new picture needs an import above and an entry here. The keys are shorthand, so renaming an
 * import also renames the picture for those who ask for it.
 */
export const illustrations = {
  booked,
  callAtRest,
  callIn,
  callWarning,
  language,
  noConversations,
  noRecords,
  nothingFound,
  onboarding1,
  onboarding2,
  onboarding3,
  onboarding4,
  onboarding5,
  onboarding6,
  oops,
  underConstruction,
  waitingRoom,
  logo,
  logoWordmarkEn,
  logoWordmarkAr,
  logoWhite,
  creditCard,
  iCash,
  localCard,
  miza,
  otherPayments,
  sadad,
};

/**
 * Lets the type check refuse a name without a picture: 'oops' passes, 'ooops' does not.
 */
export type IllustrationName = keyof typeof illustrations;
