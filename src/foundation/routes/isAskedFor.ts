import type { AppointmentId } from '@/records';

interface Page {
  name: string;
  params?: object;
}

const visitOf = ({ params }: Page) =>
  (params as { appointmentId?: AppointmentId } | undefined)?.appointmentId;

/** Each visit has pages of its own: what is asked for about one never turns up on another's. */
export const isAskedFor = (page: Page, asked: Page) =>
  page.name === asked.name && (visitOf(asked) == null || `${visitOf(page)}` === `${visitOf(asked)}`);
