export const userTypeModal = {
  mainTitle: 'Are you a doctor or a patient?',
  contButton: 'Continue',
};
