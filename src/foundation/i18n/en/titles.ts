export const titles = {
  Search: 'Search',
  Profile: 'Profile',
  Appointments: 'Appointments',
  BookAppointment: 'Book Appointment',
  DoctorProfile: 'Doctor Profile',
  encounter: 'Encounter',
  offers: 'Offers',
};
