/** The back end's endpoints, by feature. */

// Used by several features
export { files } from './resources/files';
export { rates } from './resources/rates';
export { locationServices } from './standIns/locationServices';

// Accounts
export { accounts } from './resources/accounts';
export { sessions } from './resources/sessions';
export { phoneProof } from './standIns/phoneProof';
export { socialAccounts } from './standIns/socialAccounts';

// Doctor discovery and booking
export { availabilities } from './resources/availabilities';
export { booking } from './resources/booking';
export { doctors } from './resources/doctors';
export { specialities } from './resources/specialities';

// Appointments
export { appointmentChanges } from './resources/appointmentChanges';
export { appointments } from './resources/appointments';

// Instant rooms
export { doctorRoom } from './resources/doctorRoom';
export { roomAdmission } from './resources/roomAdmission';
export { waitingRoom } from './resources/waitingRoom';

// Encounter
export { encounter } from './resources/encounter';
export { voiceLines } from './resources/voiceLines';

// Clinical notes
export { labRequisitions } from './resources/labRequisitions';
export { prescriptions } from './resources/prescriptions';
export { visitTexts } from './resources/visitTexts';

// Wallet
export { paymentHistory } from './resources/paymentHistory';
export { topUps } from './resources/topUps';
export { cardTokens } from './standIns/cardTokens';
export { tadawulGateway } from './standIns/tadawulGateway';

// Chat, support and notifications
export { chatTime } from './resources/chatTime';
export { encounterChat } from './resources/encounterChat';
export { notifications } from './resources/notifications';

// Health records
export { healthRecords } from './resources/healthRecords';
export { recordChoices } from './resources/recordChoices';

// Profiles
export { certificates } from './resources/certificates';
export { holdings } from './resources/holdings';
export { profilePictures } from './resources/profilePictures';
export { profiles } from './resources/profiles';

// Clinics and calendar
export { clinicDirectory } from './resources/clinicDirectory';
export { memberships } from './resources/memberships';
export { windows } from './resources/windows';

// Home, offers and reviews
export { reviews } from './resources/reviews';
export { contentService } from './standIns/contentService';
