import type { Translations } from '../en';

export const Overlays: Translations['Overlays'] = {
  support: 'الدعم',
  supportBody: 'اضغط هنا للتحدث مع فريق الدعم.',
  appointmentHelpOverlay: 'هل تحتاج إلى مساعدة في الحجز؟ اضغط هنا.',
  bookInstant: 'Instant Only on Dev',
  bookOnline: 'احجز استشارة عبر الهاتف مع أطباء من كافّة أنحاء العالم',
  bookClinic: 'يمكنك البحث عن مواعيد الأطباء من أي مصحّة داخل ليبيا',
  homeCare: 'اطلب خدمة الرعاية المنزليّة عن طريق ملء نموذج الطلب وسيتصل بكم فريقنا على الفو',
  searchSpeciality: 'ابحث عن التخصص الطبي الّذي تريده',
  mentalHealthQuiz: 'اختبار الصحة النفسية',
  help: 'اضغط هنا للمساعدة',
  patientAppointments: 'يمكنك إيجاد رزنامة مواعيدك هنا',
  patientRecords: 'قم بإكمال  سجلاتك الطبيّة بطريقة سهلة وآمنة لمساعدة الأطباء في التشخيص',
  doctorAppointments: 'ستجد هنا سجل بكامل مواعيدك',
  doctorCalendar: 'ضغط هنا لإضافة أوقات متاحة جديدة',
};
