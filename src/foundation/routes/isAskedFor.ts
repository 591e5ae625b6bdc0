import type { AppointmentId } from '@/records';

interface Page {
  name: string;
  params?: object;
}

const visitOf = ({ params }: Page) =>
  (params as { appointmentId?: AppointmentId } | undefined)?.appointmentId;

/** Whether an open page is the one that is asked for. A page about another appointment is not. */
export const isAskedFor = (page: Page, asked: Page) =>
  page.name === asked.name && (visitOf(asked) == null || `${visitOf(page)}` === `${visitOf(asked)}`);
