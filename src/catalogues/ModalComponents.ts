/** The modals of the chats. Those of the instant room and the voice call join them when they are built. */
export { AlreadyRequestedExtensionModal } from '@/features/chat/components/AlreadyRequestedExtensionModal';
export { ApproveChatExtensionModal } from '@/features/chat/components/ApproveChatExtensionModal';
export { EncounterChatModal } from '@/features/chat/shared/EncounterChatModal';
export { KeepChattingModal } from '@/features/chat/components/KeepChattingModal';
