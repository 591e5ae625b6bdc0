import type { Translations } from '../en';

export const appointmentFilter: Translations['appointmentFilter'] = {
  status: 'حالة الموعد',
  selectStatus: 'اختر الحالة',
  doctorSpeciality: 'التخصص',
  online: 'موعد على الإنترنت',
  clinic: 'موعد في المصحة',
};
