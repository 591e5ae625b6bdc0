/** The modals of the chats and the voice call. Those of the instant room join them when they are built. */
export { AlreadyRequestedExtensionModal } from '@/features/chat/components/AlreadyRequestedExtensionModal';
export { ApproveChatExtensionModal } from '@/features/chat/components/ApproveChatExtensionModal';
export { EncounterChatModal } from '@/features/chat/shared/EncounterChatModal';
export { KeepChattingModal } from '@/features/chat/components/KeepChattingModal';
export { VoiceCallModal } from '@/features/voiceCalls/shared/VoiceCallModal';
