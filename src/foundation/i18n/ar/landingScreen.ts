import type { Translations } from '../en';

export const landingScreen: Translations['landingScreen'] = {
  caringForYou: 'نعتني بك أينما كنت...',
  locationFetchedSuccess: 'تم تحديد موقعك بنجاح',
  locationErrorMessage: 'تعذّر تحديد موقعك. تم اختيار الموقع الافتراضي:',
};
