/** The users of the two phones that `npm start` shows. */
export const demoAccounts = {
  patient: { phone: '+218910000001', password: 'patient-demo' },
  doctor: { phone: '+218920000002', password: 'doctor-demo' },
};

export const SMS_CODE = '123456';
