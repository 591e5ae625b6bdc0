const words = (text: string) => text.split(' ');

const arabicMonths = words('يناير فبراير مارس أبريل مايو يونيو يوليو أغسطس سبتمبر أكتوبر نوفمبر ديسمبر');
const englishMonths = words(
  'January February March April May June July August September October November December',
);
const englishDays = words('Sunday Monday Tuesday Wednesday Thursday Friday Saturday');

/** In the form that the month calendar takes. Weeks begin with Sunday. */
export const calendarLocales = {
  ar: {
    monthNames: arabicMonths,
    monthNamesShort: arabicMonths,
    dayNames: words('الأحد الإثنين الثلاثاء الأربعاء خميس الجمعة السبت'),
    dayNamesShort: words('ح ن ث ر خ ج س'),
    amDesignator: 'صباحا',
    pmDesignator: 'مساءا',
  },
  en: {
    monthNames: englishMonths,
    monthNamesShort: englishMonths.map((name) => name.slice(0, 3)),
    dayNames: englishDays,
    dayNamesShort: englishDays.map((name) => name.slice(0, 2)),
  },
};
