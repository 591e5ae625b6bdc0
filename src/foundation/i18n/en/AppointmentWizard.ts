export const AppointmentWizard = {
  next: 'Next',
  finish: 'Finish',
  back: 'Back',
  time: 'Time',
  detail: 'Details',
  selectType: 'Select Type',
  payNow: 'Pay Now',
  payNowPromo: 'Pay Now Promo',
  payLater: 'Pay Later',
  progress: 'Progress',
};
