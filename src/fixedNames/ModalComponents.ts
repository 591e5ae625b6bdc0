/** The modals of the chats, the doctor's instant room and the voice call. */
export { AlreadyRequestedExtensionModal } from '@/features/chat/components/AlreadyRequestedExtensionModal';
export { ApproveChatExtensionModal } from '@/features/chat/components/ApproveChatExtensionModal';
export { EncounterChatModal } from '@/features/chat/shared/EncounterChatModal';
export { KeepChattingModal } from '@/features/chat/components/KeepChattingModal';
export { VoiceCallModal } from '@/features/voiceCalls/shared/VoiceCallModal';
export { DoctorInstantAlertsModal } from '@/features/instantRooms/components/DoctorInstantAlertsModal';
export { DoctorInstantCancelModal } from '@/features/instantRooms/components/DoctorInstantCancelModal';
export { DoctorInstantFeesModal } from '@/features/instantRooms/components/DoctorInstantFeesModal';
export { InstantAppointmentListAllPatientsModal } from '@/features/instantRooms/components/InstantAppointmentListAllPatientsModal';
