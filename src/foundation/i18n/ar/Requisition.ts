import type { Translations } from '../en';

export const Requisition: Translations['Requisition'] = {
  labRequisition: 'طلب التحاليل',
  otherDiagnostic: 'فحوصات أخرى',
  myTemplates: 'نماذجي',
  underConstruction: 'نعمل على إعداد شيء مميز',
  selectLabs: 'اختر التحاليل لمرضاك',
  selectAll: 'تحديد الكل',
  soFarSelected: 'ما اخترته حتى الآن',
  clearAll: 'مسح الكل',
  sureSelectAll: 'هل أنت متأكد من تحديد الكل؟',
  sureClearAll: 'هل أنت متأكد من مسح الكل؟',
  type: 'اسم الفحص المطلوب',
  bodyArea: 'منطقة الفحص',
  additionalNotes: 'ملاحظات إضافية',
  includeHere: 'أضف أي ملاحظات إضافية هنا',
  addOther: '+ إضافة فحص آخر',
};
