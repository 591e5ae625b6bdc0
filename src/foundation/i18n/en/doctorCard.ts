export const doctorCard = {
  viewProfile: 'View Profile',
  bookAppointment: 'Book Appointment',
  none: 'None',
  experience: 'Experience',
  years: ' Year ',
  join: 'Join',
  waitingList: 'Waiting List :',
  country: 'Country',
};
