import type { Translations } from '../en';

export const rating: Translations['rating'] = {
  appReview: 'قيّم فيريتا',
  reviewMsg:
    'نأمل أن يكون فيريتا قد نال إعجابك وأفادك! يسعدنا سماع رأيك. يرجى تقييم فيريتا ومساعدتنا على تحسينه.',
  askLater: 'ذكّرني لاحقًا',
  ok: 'حسنًا',
  outOfFive: 'من 5 نجوم',
};
