/*
 * Turns the flags set on a header into the routes that its plus icon opens.
 */
import type { RouteName } from '@/foundation/routes';

/** Where the plus icon leads, by the flag that is set beside `plus`. */
const addRoutes = {
  addConditions: 'AddConditions',
  addMedication: 'AddMedication',
  addPrescription: 'AddPrescription',
  addProcedures: 'AddProcedures',
  addReports: 'AddReports',
  addLabs: 'AddLabs',
  addGeneric: 'AddGeneric',
  primarySpeciality: 'AddPrimary',
  secondarySpec: 'AddSubSpecialityScreen',
  certification: 'AddCertificationScreen',
} as const satisfies Record<string, RouteName>;

type AddFlag = keyof typeof addRoutes;
export type AddFlags = Partial<Record<AddFlag, boolean>>;

/**
 * Goes through the keys of the table, so other header props are ignored: { plus: true, addLabs:
 * true } gives ['AddLabs']. Several flags give several routes in table order, and none gives an
 * empty list.
 */
export const addRoutesOf = (flags: AddFlags) =>
  (Object.keys(addRoutes) as AddFlag[]).filter((flag) => flags[flag]).map((flag) => addRoutes[flag]);
