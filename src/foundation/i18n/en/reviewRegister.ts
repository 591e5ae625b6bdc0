export const reviewRegister = {
  male: 'Male',
  female: 'Female',
  gender: 'Gender',
};
