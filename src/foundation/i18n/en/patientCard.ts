export const patientCard = {
  patient: 'Patient',
  patientName: 'Patient Name',
  patients: 'Patients',
  symptoms: 'Symptoms',
  something: 'Write something',
  medicalHistory: 'Medical History',
  diagnosis: 'Diagnosis',
  writeYourdiagnosis: 'Write your diagnosis',
  prescription: 'Prescription',
  writeYourprescription: 'Write your prescription',
  notAvailable: 'Not Available',
  saveChanges: 'Save changes',
};
