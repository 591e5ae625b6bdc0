export { appointmentChatsReducer } from './appointmentChat';
export { sendbirdAuthReducer } from './chatSignIn';
export { chatStatusReducer } from './chatTime';
export { groupChannelReducer } from './groupChannels';
export { openChatsReducer } from './openChats';
export { PairVisitsReducer } from './pairVisits';
