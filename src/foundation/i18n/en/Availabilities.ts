export const Availabilities = {
  selectTime: 'Select Time',
  selectedDate: 'Selected Date',
  selectedTime: 'Selected Time',
  noAvailabilities: 'No Availabilities for Today',
  availabilities: 'No Availabilities',
  date: 'Date',
};
