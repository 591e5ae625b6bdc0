import type { Translations } from '../en';

export const professionalProfile: Translations['professionalProfile'] = {
  errorFile: 'تم اختيار ملف بالفعل',
  preview: 'معاينة',
  primarySpecialities: 'التخصص الرئيسي',
  AddPrimarySpecialities: 'إضافة تخصص رئيسي',
  secondarySpeciality: 'التخصص الفرعي',
  AddSecondarySpeciality: 'إضافة تخصص فرعي',
  addCertifications: 'إضافة شهادات',
  certifications: 'الشهادات',
  updatePrimary: 'تحديث التخصص الرئيسي',
  updateSecondary: 'تحديث التخصص الفرعي',
  updateCertification: 'تحديث الشهادة',
  requestDeniedForDeletingPrimarySpeciality: 'لا يمكن حذف هذا التخصص لأن له تخصصًا فرعيًا!',
  yearValidate: 'يرجى إدخال سنة صحيحة بين 1950 و',
  validate2: 'يرجى إدخال سنة صحيحة',
  secondaryUpdate: 'يجب ألا تكون السنة قبل',
  title: 'الدرجة العلمية',
  titleCertification: 'اسم الشهادة',
  onePrimarySpecialityIsMust: 'يجب أن يكون لديك تخصص رئيسي واحد على الأقل',
};
