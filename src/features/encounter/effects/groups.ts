/*
 * Gathers the encounter's watchers as functions that are not started here.
 */
import {
  watchFetchDataForEncounter,
  watchGetChannelInfo,
  watchSaveEncounterAuditHistory,
} from './encounterRequests';

export const encounterGroups = [
  watchGetChannelInfo,
  watchFetchDataForEncounter,
  watchSaveEncounterAuditHistory,
];
