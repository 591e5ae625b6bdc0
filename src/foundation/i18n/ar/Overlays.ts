import type { Translations } from '../en';

export const Overlays: Translations['Overlays'] = {
  support: 'الدعم',
  supportBody: 'اضغط هنا للتحدث مع فريق الدعم.',
  appointmentHelpOverlay: 'هل تحتاج إلى مساعدة في الحجز؟ اضغط هنا.',
};
