export const RegReview = {
  male: 'Male',
  female: 'Female',
};
