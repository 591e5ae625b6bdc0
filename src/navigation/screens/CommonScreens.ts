/** The screens that the stacks of both roles register. */
export { BookAppointmentOptionsScreen } from '@/features/discovery/screens/BookAppointmentOptionsScreen';
export { ChangePasswordScreen } from '@/features/accounts/screens/ChangePasswordScreen';
export { ChangePhoneNumberScreen } from '@/features/accounts/screens/ChangePhoneNumberScreen';
export { DoctorsListingScreen } from '@/features/discovery/screens/DoctorsListingScreen';
export { EncounterRejoin } from '@/features/encounter/screens/EncounterRejoin';
export { ViewDoctorProfileScreen } from '@/features/discovery/screens/ViewDoctorProfileScreen';
export { ConversationsScreen as Conversations } from '@/features/chat/screens/ConversationsScreen';
export { RealTimeChatScreen as RealTimeChat } from '@/features/chat/screens/RealTimeChatScreen';
