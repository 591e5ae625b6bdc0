export const appointmentFilter = {
  status: 'Appointment Status',
  selectStatus: 'Select Status',
  doctorSpeciality: 'Speciality',
  online: 'Online',
  clinic: 'Clinic',
};
