/*
 * Gathers the chat service's helpers and two further ones in one object.
 */
import * as service from './chatService';
import { sbFormatMessages } from './sbFormatMessages';
import { sbMoveChatToPriority } from './sbMoveChatToPriority';

export const chatServiceHelpers = { ...service, sbFormatMessages, sbMoveChatToPriority };
