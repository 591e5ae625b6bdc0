import type { AppointmentId } from '@/records';

interface Page {
  name: string;
  params?: object;
}

const visitOf = ({ params }: Page) =>
  (params as { appointmentId?: AppointmentId } | undefined)?.appointmentId;

/**
 * Whether this page of a stack is the one that is asked for. Each visit has pages of its own: asking for one visit's
 * prescriptions must not show another's.
 */
export const isAskedFor = (page: Page, asked: Page) =>
  page.name === asked.name && (visitOf(asked) == null || `${visitOf(page)}` === `${visitOf(asked)}`);
