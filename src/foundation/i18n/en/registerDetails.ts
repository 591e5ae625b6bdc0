export const registerDetails = {
  registerUsing: 'Or register using...',
  orRegister: 'Or Register',
  firstName: 'First name',
  lastName: 'Last name',
  dateOfBirth: 'Date of birth',
  gender: 'Gender',
  selectGender: 'Select Gender',
  male: 'Male',
  female: 'Female',
};
