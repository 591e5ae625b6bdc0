import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { channelInfo } from '../state/channelInfo';
import { encounterData } from '../state/encounterData';
import { saveEncounterAuditHistoryAction } from './operations';

export const encounterCreators = creatorsOf('fetchDataForEncounter', encounterData, {
  reset: 'fetchDataForEncounterResetAction',
});

/** The store's `ActionCreators` leaves these out. */
export const encounterCreatorsApart = {
  ...creatorsOf('getChannelInfo', channelInfo, { reset: 'resetGetChannelInfo' }),
  saveEncounterAuditHistoryAction,
};
