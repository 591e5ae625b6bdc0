/** What a doctor may type, and editors, JSON or HTML are apt to change. It must reach the patient as it is. */
export const CLINICAL_SENTENCES = [
  '- 2 SD',
  '1. 5 mg',
  '<90 mmHg',
  '1.5 tab.daily, 1/2 at night (max. 3); www.example.com @home',
  'if a<b then stop; <b>no bold</b> &amp; 5 > 3',
  'Crohn\'s "flare" \\n 50% #1 {x} *y*',
  'Cough  fever,   T 38',
  '[ ] WBC 11×10³/µl',
  'الضغط <90/60، "نصف" قرص 1.5 ملغ',
  'خذ Augmentin 625 mg كل 8 ساعات',
];
