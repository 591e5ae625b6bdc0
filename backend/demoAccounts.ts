/** The two accounts that the README names and `npm start` prints. */
export const demoAccounts = {
  patient: { phone: '+218910000001', password: 'patient-demo' },
  doctor: { phone: '+218920000002', password: 'doctor-demo' },
};

export const SMS_CODE = '123456';
