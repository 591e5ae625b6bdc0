export { GetChannelInfoReducer } from './channelInfo';
export { DataForEncounterReducer } from './encounterData';
export { JoinedCallReducer } from './joinedCall';
