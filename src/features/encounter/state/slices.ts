export { GetChannelInfoReducer } from './channelInfo';
export { DataForEncounterReducer } from './encounterData';
