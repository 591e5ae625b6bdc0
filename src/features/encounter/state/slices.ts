export { GetChannelInfoReducer } from './channelInfo';
export { SaveEncounterAuditHistoryReducer } from './encounterAudit';
export { DataForEncounterReducer } from './encounterData';
