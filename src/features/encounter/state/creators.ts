/*
 * Gives the action creators of `encounterData` separate names under which they can be imported.
 */
import { encounterData } from './encounterData';

export const {
  request: fetchDataForEncounterAction,
  success: fetchDataForEncounterSuccessAction,
  failure: fetchDataForEncounterErrorAction,
  toggle: fetchDataForEncounterSuccessOrErrorToggleAction,
  reset: fetchDataForEncounterResetAction,
} = encounterData;
