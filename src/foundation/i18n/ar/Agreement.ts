import type { Translations } from '../en';

export const Agreement: Translations['Agreement'] = {
  itAllStarted: 'بدأ كل شيء بفكرة بسيطة.',
  founderName: 'فريق فيريتا',
  oneThingShe: 'الرعاية الجيدة يجب أن تكون في متناول الجميع.',
};
