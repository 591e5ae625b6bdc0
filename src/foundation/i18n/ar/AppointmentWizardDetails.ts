import type { Translations } from '../en';

export const AppointmentWizardDetails: Translations['AppointmentWizardDetails'] = {
  min: 'دقائق',
  mins: 'دقيقة',
  timeSlotSelected: 'الوقت المحدد',
  start: 'البداية',
  duration: 'المدة',
  oneHr: 'ساعة واحدة',
  problemDescription: 'وصف الحالة',
  typeHere: 'اكتب هنا...',
  fillAllFields: 'يرجى ملء جميع الحقول',
  minute: 'دقيقة',
  appointmentSuccess: 'تم حجز الموعد بنجاح',
  appointmentFailure: 'تعذّر حجز الموعد!',
  appointmentType: 'نوع الموعد',
  descriptionExample: 'أعاني من صداع شديد منذ 10 أيام مع غثيان وقيء.',
};
