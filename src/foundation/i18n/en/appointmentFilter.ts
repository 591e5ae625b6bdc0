export const appointmentFilter = {
  status: 'Appointment Status',
  selectStatus: 'Select Status',
  doctorSpeciality: 'Speciality',
};
