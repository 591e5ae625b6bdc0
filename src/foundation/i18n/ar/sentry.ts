import type { Translations } from '../en';

export const sentry: Translations['sentry'] = {
  oops: 'عفوا!',
  error: 'هناك خطأ',
  tryAgain: 'حاول مرة أخرى',
  or: 'أو',
  restart: 'إعادة بدء',
  message: 'لقد سجلنا الخطأ. سنحاول إصلاح هذا في أقرب وقت ممكن. آسف على الإزعاج!',
};
