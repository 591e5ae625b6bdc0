export const availabilities = {
  selectedDate: 'Selected Date: ',
  selectedTime: 'Selected Time: ',
  pushNotification: 'Push Notification',
  emailNotification: 'Email Notification',
  changePassword: 'Change Password',
  save: 'Save',
};
