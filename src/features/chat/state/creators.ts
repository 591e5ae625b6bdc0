/*
 * Gives the action creators of the chat operations names of their own, so that screens can import
 * them from one place. Each block takes the creators off an operation that is defined in a
 * neighbouring module; they stay the same functions, so an action made here is the one that the
 * operation's saga and reducer know. A request starts the work, and success or failure tells of
 * its end. Only `addChatMessageAction` adds a step, as it unwraps its argument.
 */
import { chatSignIn, chatSignOut } from './chatSignIn';
import { chatExtension, chatTime, extensionApproval, extensionRefusal } from './chatTime';
import {
  encounterMessages,
  messagingData,
  newEncounterMessage,
  type NewEncounterMessage,
} from './encounterChat';
import {
  channelCreation,
  channelInvitation,
  channelList,
  channelOfAppointment,
  invitationPreference,
  openChannel,
} from './groupChannels';
import { supportAgent } from './medicalSupport';
import { chatHandler, messagePage, sending } from './messaging';

export { fetchChatMessagesInitailCallToggleAction, setChatId } from './encounterChat';
export {
  addNewGroupChannelToList,
  groupChannelDelete,
  moveChannelToPriority,
  updateGroupChannelsList,
} from './groupChannels';
export { clearAndResetMessages, onMessageDeleted, onMessageReceived, onMessageUpdated } from './messaging';

/**
 * Takes the identity that `chatIdentityOf` makes from a profile. If a sign-out is under way, the
 * sign-in waits for its end first.
 */
export const {
  request: sendbirdLogin,
  success: sendbirdLoginSuccess,
  failure: sendbirdLoginError,
} = chatSignIn;

/**
 * Disconnects only after the push token is removed or ten seconds have passed, so success can come
 * late when offline.
 */
export const {
  request: sendbirdLogout,
  success: sendbirdLogoutSuccess,
  failure: sendbirdLogoutError,
} = chatSignOut;

export const {
  request: fetchGroupChannelsList,
  success: fetchGroupChannelsListSuccess,
  failure: fetchGroupChannelsListError,
} = channelList;

export const {
  request: fetchGroupChannel,
  success: fetchGroupChannelSuccess,
  failure: fetchGroupChannelError,
  reset: resetGroupChannel,
} = openChannel;

/**
 * The request has the shape that `channelOfPair` returns: the ids of the users to invite,
 * `isDistinct` and a name.
 */
export const {
  request: groupChannelCreate,
  success: groupChannelCreateSuccess,
  failure: groupChannelCreateError,
  toggle: groupChannelCreateToggle,
} = channelCreation;

export const {
  request: groupChannelInvite,
  success: groupChannelInviteSuccess,
  failure: groupChannelInviteError,
} = channelInvitation;

export const {
  request: groupChannelSetInvitationPreference,
  success: groupChannelSetInvitationPreferenceSuccess,
  failure: groupChannelSetInvitationPreferenceError,
} = invitationPreference;

/**
 * Takes `channelUrl` and `appointmentId`. When `appointmentChatOpening` takes this step, it comes
 * after the channel's metadata is set.
 */
export const {
  request: addGroupChannelToAppointment,
  success: addGroupChannelToAppointmentSuccess,
  failure: addGroupChannelToAppointmentError,
  reset: resetAddGroupChannelToAppointment,
} = channelOfAppointment;

export const {
  request: fetchAllMessages,
  success: fetchAllMessagesSuccess,
  failure: fetchAllMessagesError,
} = messagePage;

export const {
  request: sendTextMessage,
  success: sendTextMessageSuccess,
  failure: sendTextMessageError,
  reset: resetSentMessage,
} = sending;

export const {
  request: createChatHandler,
  success: createChatHandlerSuccess,
  failure: createChatHandlerError,
} = chatHandler;

/**
 * Asks about `appointmentId` and then `others`, in order, and stops at the first that is open.
 * With 7 and others [5, 3], a yes for 5 means that 3 is not asked about.
 */
export const {
  request: fetchChatStatus,
  success: fetchChatStatusSuccess,
  failure: fetchChatStatusError,
} = chatTime;

/**
 * With a paying method, the operation first checks whether a request already waits or the chat is
 * open, and then sends nothing. The approval and the refusal below are given the same reset name,
 * so `extendChatReset` is exported just once.
 */
export const {
  request: extendChat,
  success: extendChatSuccess,
  failure: extendChatError,
  reset: extendChatReset,
} = chatExtension;

/**
 * If the answer is lost, the approval counts as done once no request waits and the chat is open.
 */
export const {
  request: approveChatExtension,
  success: approveChatExtensionSuccess,
  failure: approveChatExtensionError,
} = extensionApproval;

/**
 * Here a lost answer counts as done once no request waits and the chat is closed.
 */
export const {
  request: declineChatExtension,
  success: declineChatExtensionSuccess,
  failure: declineChatExtensionError,
} = extensionRefusal;

export const {
  request: getMedicalSupport,
  success: getMedicalSupportSuccess,
  failure: getMedicalSupportError,
  toggle: getMedicalSupportToggle,
} = supportAgent;

export const {
  request: fetchMessagingDataAction,
  success: fetchMessagingDataSuccessAction,
  failure: fetchMessagingDataErrorAction,
  toggle: fetchMessagingDataUpdateSuccessOrErrorToggleAction,
} = messagingData;

/**
 * Pass `chatId` once it is known: it spares the request for the session.
 */
export const {
  request: fetchChatMessagesAction,
  success: fetchChatMessagesSuccessAction,
  failure: fetchChatMessagesErrorAction,
  toggle: fetchChatMessagesSuccessOrErrorToggleAction,
} = encounterMessages;

/**
 * Callers wrap the message in `data`, but the operation expects it bare. That is why `request` is
 * missing from the block below.
 */
export const addChatMessageAction = ({ data }: { data: NewEncounterMessage }) =>
  newEncounterMessage.request(data);
export const {
  success: addChatMessageSuccessAction,
  failure: addChatMessageErrorAction,
  toggle: addChatMessageSuccessOrErrorToggleAction,
} = newEncounterMessage;
