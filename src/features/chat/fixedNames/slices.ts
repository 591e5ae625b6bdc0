import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import type { SlicePart, Step } from '@/foundation/request/requestSlice';
import type { ChatMessage } from '@/records';
import { chatSignIn, chatSignOut } from '../state/chatSignIn';
import { chatExtension, chatTime, extensionApproval, extensionRefusal } from '../state/chatTime';
import { encounterMessages, setChatId } from '../state/encounterMessages';
import {
  channelCreation,
  channelList,
  channelOfAppointment,
  openChannel,
  toFront,
  type Channels,
} from '../state/groupChannels';
import { supportAgent, supportChatOpening } from '../state/medicalSupport';
import {
  chatHandler,
  clearAndResetMessages,
  messagePage,
  onMessageReceived,
  sending,
} from '../state/messaging';
import * as unused from './operations';

/** Chat slices name their flags after the operation: `isLoadingExtendChat`, `extendChatSuccess`, `extendChatError`. */
const naming = (name: string, field: string) => {
  const suffix = name.charAt(0).toUpperCase() + name.slice(1);
  const fields = { [`success${suffix}`]: `${name}Success`, [`${field}Error`]: `${name}Error` };
  return { suffix, fields, fetchFirstTime: false };
};
type Observed = Parameters<typeof flagsOf>[0];
/** Unlike other slices, those of the chat clear a failure, and the answer of a write, at the next request. */
function forgetting(
  part: SlicePart<Record<string, unknown>>,
  { types }: Observed,
  noError: Record<string, null>,
  noAnswer: Record<string, null> = {},
): typeof part {
  const steps: Step[] = [
    [types.request, () => ({ ...noError, ...noAnswer })],
    [types.success, () => noError],
    [types.failure, () => noAnswer],
  ];
  return { ...part, steps: [...part.steps, ...steps] };
}
const read = (observed: Observed, name: string, field: string) =>
  forgetting(flagsOf(observed, field, naming(name, field)), observed, { [`${name}Error`]: null });
const write = (observed: Observed, name: string, field: string) =>
  forgetting(
    outcomeOf(observed, field, naming(name, field)),
    observed,
    { [`${name}Error`]: null },
    { [field]: null },
  );

// `sendbirdUser` itself is in the slice of `state/chatSignIn`, which keeps it while a sign-in is repeated.
const signIn = read(chatSignIn, 'sendbirdLogin', 'sendbirdUser');
export const sendbirdAuthReducer = requestSlice(
  [signIn, write(chatSignOut, 'sendbirdLogout', 'sendbirdLogoutAnswer')],
  {
    on: {
      [chatSignOut.types.request]: () => ({ isLoadingSendbirdLogout: false }),
      [chatSignOut.types.success]: (_, { payload }: ReturnType<typeof chatSignOut.success>) => ({
        ...signIn.initial,
        sendbirdLogoutSuccess: payload,
      }),
    },
  },
);

export const chatStatusReducer = requestSlice([read(chatTime, 'fetchChatStatus', 'chatStatus')]);
export const chatExtensionReducer = requestSlice([
  write(chatExtension, 'extendChat', 'extendChatAnswer'),
  write(extensionApproval, 'approveChatExtension', 'approvalAnswer'),
  write(extensionRefusal, 'declineChatExtension', 'refusalAnswer'),
]);

// In these three slices the toggle does not clear the failure.
export const MessagingDataReducer = requestSlice([outcomeOf(unused.messagingData, 'messagingData')], {
  on: {
    [unused.messagingData.types.toggle]: ({ messagingDataError }) => ({
      messagingDataError,
      fetchFirstTime: false,
    }),
  },
});
export const AddChatMessageReducer = requestSlice(
  [outcomeOf(unused.newEncounterMessage, 'addChatMessage', { fetchFirstTime: false })],
  {
    on: {
      [unused.newEncounterMessage.types.toggle]: ({ addChatMessageError }) => ({ addChatMessageError }),
    },
  },
);
const noLongerInitial = () => ({ initialCall: false });
export const ChatMessagesReducer = requestSlice(
  [outcomeOf(encounterMessages, 'chatMessages', { fetchFirstTime: false })],
  {
    initial: { initialCall: true, chatId: null as number | null },
    on: {
      [encounterMessages.types.toggle]: (held) => ({
        chatMessagesError: (held as Record<string, unknown>).chatMessagesError,
      }),
      [encounterMessages.types.success]: noLongerInitial,
      [encounterMessages.types.failure]: noLongerInitial,
      [unused.fetchChatMessagesInitailCallToggleAction.type]: () => ({
        initialCall: true,
        chatMessages: null,
      }),
      [setChatId.type]: (_, { payload }: ReturnType<typeof setChatId>) => ({ chatId: payload }),
    },
  },
);

export const groupChannelReducer = requestSlice(
  [
    read(channelList, 'fetchGroupChannelsList', 'groupChannelsList'),
    read(openChannel, 'fetchGroupChannel', 'groupChannel'),
    write(channelCreation, 'groupChannelCreate', 'groupChannelCreated'),
    write(unused.channelInvitation, 'groupChannelInvite', 'groupChannelInvited'),
    write(unused.invitationPreference, 'groupChannelSetPreference', 'groupChannelPreference'),
    write(channelOfAppointment, 'addGroupChannelToAppointment', 'channelOfAppointmentAnswer'),
  ],
  {
    on: {
      [unused.moveChannelToPriority.type]: (
        held,
        { payload }: ReturnType<typeof unused.moveChannelToPriority>,
      ) => ({ ...toFront(held as unknown as Channels, payload.channelUrl) }),
    },
  },
);

export const medicalSupportReducer = requestSlice([
  write(supportAgent, 'getMedicalSupport', 'medicalSupport'),
  write(supportChatOpening, 'openSupportChat', 'supportChat'),
]);

const ofMessages = [
  write(messagePage, 'fetchAllMessages', 'allMessages'),
  write(sending, 'sendTextMessage', 'sentTextMessage'),
  write(chatHandler, 'createChatHandler', 'chatHandlerAnswer'),
];
const nothingLoaded = { allMessages: [] as unknown, messageReceived: null as ChatMessage | null };
export const sendbirdMessagingReducer = requestSlice(ofMessages, {
  initial: nothingLoaded,
  on: {
    // Unlike other answers, a page of messages stays while the next one loads.
    [messagePage.types.request]: ({ allMessages }) => ({ allMessages }),
    [messagePage.types.failure]: () => ({ allMessages: [] }),
    [onMessageReceived.type]: (_, { payload }: ReturnType<typeof onMessageReceived>) => ({
      messageReceived: payload.message,
    }),
    [clearAndResetMessages.type]: () =>
      Object.assign({}, ...ofMessages.map(({ initial }) => initial), nothingLoaded),
  },
});
