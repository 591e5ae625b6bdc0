export { appointmentChatsReducer } from './appointmentChat';
export { sendbirdAuthReducer } from './chatSignIn';
export { chatExtensionReducer, chatStatusReducer } from './chatTime';
export { AddChatMessageReducer, ChatMessagesReducer, MessagingDataReducer } from './encounterChat';
export { groupChannelReducer } from './groupChannels';
export { medicalSupportReducer } from './medicalSupport';
export { sendbirdMessagingReducer } from './messaging';
export { openChatsReducer } from './openChats';
