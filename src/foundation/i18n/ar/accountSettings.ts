import type { Translations } from '../en';

export const accountSettings: Translations['accountSettings'] = {
  sorryToSeeYouGo: 'يؤسفنا أن تغادرنا :(',
  contactCustomerSupport: 'يرجى التواصل مع فريق خدمة العملاء لإتمام حذف الحساب',
};
