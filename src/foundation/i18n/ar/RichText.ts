import type { Translations } from '../en';

export const RichText: Translations['RichText'] = {
  bold: 'عريض',
  italic: 'مائل',
  underline: 'تحته خط',
  bulletList: 'قائمة نقطية',
  numberedList: 'قائمة مرقّمة',
  addPicture: 'إضافة صورة',
  picture: 'صورة',
  httpsOnly: 'يجب أن يكون الرابط من نوع https',
};
