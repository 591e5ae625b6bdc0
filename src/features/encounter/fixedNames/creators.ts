import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { channelInfo } from '../state/channelInfo';
import { encounterData } from '../state/encounterData';
import { saveEncounterAuditHistoryAction } from './operations';

export const encounterCreators = creatorsOf('fetchDataForEncounter', encounterData, {
  reset: 'fetchDataForEncounterResetAction',
});

/** The store's `ActionCreators` leaves these out: its list of names was agreed on, and they are not in it. */
export const encounterCreatorsApart = {
  ...creatorsOf('getChannelInfo', channelInfo, { reset: 'resetGetChannelInfo' }),
  saveEncounterAuditHistoryAction,
};
