import type { AppointmentLabEntry, AppointmentLabGroup, AppointmentLabMeta } from '@/records';

/** The server's own name for it, in both languages. */
export const OTHER_DIAGNOSTICS = 'Other Diagnostics';

/** What is ordered in a group. All but the other diagnostics lie in sub-categories. */
export const labsOf = ({ name, labs }: Partial<AppointmentLabGroup>): AppointmentLabEntry[] =>
  (name === OTHER_DIAGNOSTICS ? labs : labs?.flatMap((subCategory) => subCategory.labs ?? [])) ?? [];

/** The name that the server gives to a diagnostic which was typed. */
export const diagnosticName = ({ type, bodyArea, notes }: AppointmentLabMeta) =>
  `${type}, Body Area: ${bodyArea}, Notes: ${notes}`;
