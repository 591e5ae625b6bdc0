export const Screen = {
  patientHealthRecords: 'Patient Health Records',
  book: 'Book',
  appointment: 'Appointment',
  home: 'Home',
  more: 'More',
  moreFeatures: 'More Features',
  appointmentDetails: 'Appointment Details',
  offers: 'Offers',
  myConversations: 'My Conversations',
  medicalSupport: 'Medical Support',
};
