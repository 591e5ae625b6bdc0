import { creatorsOf, plainCreatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { chatSignIn, chatSignOut } from '../state/chatSignIn';
import { chatExtension, chatTime, extensionApproval, extensionRefusal } from '../state/chatTime';
import { encounterMessages, setChatId } from '../state/encounterMessages';
import {
  addNewGroupChannelToList,
  channelCreation,
  channelList,
  channelOfAppointment,
  groupChannelDelete,
  openChannel,
  updateGroupChannelsList,
} from '../state/groupChannels';
import { supportAgent } from '../state/medicalSupport';
import {
  chatHandler,
  clearAndResetMessages,
  messagePage,
  onMessageDeleted,
  onMessageReceived,
  onMessageUpdated,
  sending,
} from '../state/messaging';
import * as unused from './operations';

export const sendbirdAuthActionCreators = {
  ...plainCreatorsOf('sendbirdLogin', chatSignIn),
  ...plainCreatorsOf('sendbirdLogout', chatSignOut),
};

export const groupChannelActionCreators = {
  addNewGroupChannelToList,
  groupChannelDelete,
  updateGroupChannelsList,
  moveChannelToPriority: unused.moveChannelToPriority,
  ...plainCreatorsOf('fetchGroupChannelsList', channelList),
  ...plainCreatorsOf('fetchGroupChannel', openChannel, { reset: 'resetGroupChannel' }),
  ...plainCreatorsOf('groupChannelCreate', channelCreation, { toggle: 'groupChannelCreateToggle' }),
  ...plainCreatorsOf('groupChannelInvite', unused.channelInvitation),
  ...plainCreatorsOf('groupChannelSetInvitationPreference', unused.invitationPreference),
  ...plainCreatorsOf('addGroupChannelToAppointment', channelOfAppointment, {
    reset: 'resetAddGroupChannelToAppointment',
  }),
};

export const sendbirdMessagingActionCreators = {
  clearAndResetMessages,
  onMessageReceived,
  onMessageUpdated,
  onMessageDeleted,
  ...plainCreatorsOf('fetchAllMessages', messagePage),
  ...plainCreatorsOf('sendTextMessage', sending, { reset: 'resetSentMessage' }),
  ...plainCreatorsOf('createChatHandler', chatHandler),
};

export const chatCreators = {
  ...sendbirdAuthActionCreators,
  ...groupChannelActionCreators,
  ...sendbirdMessagingActionCreators,
  setChatId,
  fetchChatMessagesInitailCallToggleAction: unused.fetchChatMessagesInitailCallToggleAction,
  addChatMessageAction: ({ data }: { data: unused.NewEncounterMessage }) =>
    unused.newEncounterMessage.request(data),
  ...plainCreatorsOf('fetchChatStatus', chatTime),
  ...plainCreatorsOf('extendChat', chatExtension, { reset: 'extendChatReset' }),
  ...plainCreatorsOf('approveChatExtension', extensionApproval),
  ...plainCreatorsOf('declineChatExtension', extensionRefusal),
  ...plainCreatorsOf('getMedicalSupport', supportAgent, { toggle: 'getMedicalSupportToggle' }),
  ...creatorsOf('fetchMessagingData', unused.messagingData, {
    toggle: 'fetchMessagingDataUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('fetchChatMessages', encounterMessages),
  ...creatorsOf('addChatMessage', unused.newEncounterMessage, { request: null }),
};
