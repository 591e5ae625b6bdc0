/**
 * The state that belongs to one feature each. Every function gets the common state, and its result becomes the
 * member of `State` with the name that it is exported under here.
 */

// Doctor discovery and booking
export { seedPromotionCodes as promotionCodes } from './seedPromotionCodes';

// Appointments
export { seedReminders as reminders } from './seedReminders';

// Instant rooms
export { seedInstantRooms as instantRooms } from './seedInstantRooms';

// Encounter
export { seedVoiceLines as voiceLines } from './seedVoiceLines';
export { newCalls as calls } from '../model/calls';

// Clinical notes
export { seedLabCatalogue as labCatalogue } from './seedLabCatalogue';
export { seedVisitNotes as visitNotes } from './seedVisitNotes';

// Wallet
export { seedProviders as providers } from './seedProviders';

// Chat, support and notifications
export { seedChats as chats } from './seedChats';

// Health records
export { seedHealthRecords as healthRecords } from './seedHealthRecords';

// Clinics and calendar
export { seedMemberships as memberships } from './seedMemberships';

// Home, offers and reviews
export { seedReviews as reviews } from './seedReviews';
