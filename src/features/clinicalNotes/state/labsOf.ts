import type { AppointmentLabEntry, AppointmentLabGroup, AppointmentLabMeta } from '@/records';

/** The server's name for the group of examinations that are no lab tests, in both languages. */
export const OTHER_DIAGNOSTICS = 'Other Diagnostics';

/** The labs that are ordered in a group. They are in sub-categories, except for the other diagnostics. */
export const labsOf = ({ name, labs }: Partial<AppointmentLabGroup>): AppointmentLabEntry[] =>
  (name === OTHER_DIAGNOSTICS ? labs : labs?.flatMap((subCategory) => subCategory.labs ?? [])) ?? [];

/** The name that the server gives to an examination which the doctor has described, not chosen from the list. */
export const diagnosticName = ({ type, bodyArea, notes }: AppointmentLabMeta) =>
  `${type}, Body Area: ${bodyArea}, Notes: ${notes}`;
