export {
  fetchArCountryName,
  fetchArCountryNameErrorAction,
  fetchArCountryNameSuccessAction,
  fetchExchangeRateAction,
  fetchExchangeRateErrorAction,
  fetchExchangeRateSuccessAction,
  fetchLocationAction,
  fetchLocationErrorAction,
  fetchLocationSuccessAction,
  forceLibyaAction,
  setShowLocationMessage,
} from '@/foundation/location';

export * from '@/features/accounts/state/creators';
export * from '@/features/appointments/state/creators';
export * from '@/features/booking/state/creators';
export * from '@/features/calendar/state/creators';
export * from '@/features/chat/state/creators';
export * from '@/features/clinicalNotes/state/creators';
export * from '@/features/clinics/state/creators';
export * from '@/features/discovery/state/creators';
export * from '@/features/encounter/state/creators';
export * from '@/features/healthRecords/state/creators';
export * from '@/features/home/state/creators';
export * from '@/features/instantRooms/state/creators';
export * from '@/features/notifications/state/creators';
export * from '@/features/profiles/state/creators';
export * from '@/features/reviews/state/creators';
export * from '@/features/shell/state/creators';
export * from '@/features/voiceCalls/state/creators';
export * from '@/features/wallet/state/creators';
