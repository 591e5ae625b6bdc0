import type { Translations } from '../en';

export const patientCard: Translations['patientCard'] = {
  patient: 'مريض',
  patientName: 'اسم المريض',
  patients: 'مرضى',
  symptoms: 'الأعراض',
  something: 'اكتب شيئًا',
  medicalHistory: 'التاريخ المرضي',
  diagnosis: 'التشخيص',
  writeYourdiagnosis: 'اكتب التشخيص',
  prescription: 'الوصفة الطبية',
  writeYourprescription: 'اكتب الوصفة الطبية',
  notAvailable: 'غير متوفر',
  saveChanges: 'حفظ التغييرات',
};
