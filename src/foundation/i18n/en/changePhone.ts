export const changePhone = {
  phoneUpdated: 'Phone Number Updated Successfully',
  phoneError: 'Failed to Update Phone Number',
  incompleteProfile: 'Incomplete Profile',
  invalidPhone: 'Please Enter a valid Phone Number and Complete Your Profile to Book an Appointment',
  askLater: 'Ask Me Later',
  ok: 'Okay',
  countryCode: 'Country code',
};
