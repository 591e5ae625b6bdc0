export const Appoinments = {
  symptoms: 'Symptoms',
  diagnosis: 'Diagnosis',
  prescription: 'Prescription',
  notes: 'Notes',
  followUpInstructions: 'Follow Up Instructions',
  myClinic: 'My Clinics',
  viewAllClinics: 'View All Clinics',
  applyClinic: 'Apply to Clinic',
  join: 'Join',
  apply: 'Apply',
};
