/*
 * Builds a two-level list of medical specialities once, when the module loads. The main ones are
 * made from a table of rows; each child then starts as a copy of its parent, which is found from
 * the child's own id. The main table must therefore be complete before the children are built, and
 * parents come before children in the result.
 */
import type { Speciality } from '../model/State';
import { byId } from './byId';

/**
 * The last column becomes the icon's path: 'cardiology' gives /art/specialities/cardiology.svg.
 * Children find their parent by these ids, so renumbering 3 would leave 301 to 303 with another
 * parent or none. A null parentId marks the top level.
 */
const MAIN: Speciality[] = (
  [
    [1, 'General medicine', 'الطب العام', 'general'],
    [2, 'Mental Health', 'الصحة النفسية', 'mental-health'],
    [3, 'Cardiology', 'طب القلب', 'cardiology'],
    [4, 'Paediatrics', 'طب الأطفال', 'paediatrics'],
    [5, 'Dermatology', 'الأمراض الجلدية', 'dermatology'],
    [6, 'Gynaecology', 'أمراض النساء', 'gynaecology'],
    [7, 'Neurology', 'طب الأعصاب', 'neurology'],
    [8, 'Orthopaedics', 'طب العظام', 'orthopaedics'],
    [9, 'Ophthalmology', 'طب العيون', 'ophthalmology'],
    [10, 'Ear, nose and throat', 'الأنف والأذن والحنجرة', 'ear-nose-throat'],
    [11, 'Dentistry', 'طب الأسنان', 'dentistry'],
    [12, 'Endocrinology', 'الغدد الصماء', 'endocrinology'],
    [13, 'Nutrition', 'التغذية', 'nutrition'],
    [14, 'Oncology', 'طب الأورام', 'oncology'],
    [15, 'Pulmonology', 'طب الصدر', 'pulmonology'],
    [16, 'Physiotherapy', 'العلاج الطبيعي', 'physiotherapy'],
    [17, 'Gastroenterology', 'الجهاز الهضمي', 'gastroenterology'],
    [18, 'Urology', 'المسالك البولية', 'urology'],
  ] as const
).map(([id, en, ar, icon]) => ({
  id,
  name: { en, ar },
  description: null,
  parentId: null,
  iconPath: `/art/specialities/${icon}.svg`,
}));

/** Speciality 201 is a child of speciality 2, and shares its icon. */
const CHILDREN: Speciality[] = (
  [
    [
      201,
      'Anxiety and stress',
      'القلق والتوتر',
      'Help with worry, panic and strain.',
      'مساعدة في القلق والهلع والضغوط.',
    ],
    [202, 'Depression', 'الاكتئاب', 'Care for a low mood that does not lift.', 'رعاية لمن يلازمه الحزن.'],
    [
      203,
      'Couples and family',
      'الأزواج والأسرة',
      'Advice for life together.',
      'إرشاد للحياة الزوجية والأسرية.',
    ],
    [301, 'Heart failure', 'قصور القلب', 'Care for a weakened heart.', 'رعاية مرضى ضعف عضلة القلب.'],
    [302, 'Interventional cardiology', 'قسطرة القلب', 'Treatment by catheter.', 'علاج الشرايين بالقسطرة.'],
    [303, 'Heart rhythm', 'اضطراب النظم', 'Care for an uneven heartbeat.', 'علاج عدم انتظام ضربات القلب.'],
    [401, 'Newborns', 'حديثو الولادة', 'Care in the first weeks of life.', 'رعاية الطفل في أسابيعه الأولى.'],
    [402, 'Child nutrition', 'تغذية الأطفال', 'Advice on feeding and growth.', 'نصائح في التغذية والنمو.'],
    [501, 'Acne', 'حب الشباب', 'Treatment of spots and their scars.', 'علاج البثور وآثارها.'],
    [
      502,
      'Hair and scalp',
      'الشعر وفروة الرأس',
      'Help with hair loss and dandruff.',
      'علاج تساقط الشعر والقشرة.',
    ],
  ] as const
).map(([id, en, ar, aboutEn, aboutAr]) => {
  // Dropping the last two digits gives the parent: 201 / 100 is 2.01, so 2, and 502 leads to 5. A
  // new child must be numbered this way, which leaves each parent the endings 01 to 99.
  const parent = byId(MAIN, Math.floor(id / 100));
  // The parent is spread first, so that the fields after it win. Spread last, it would put the
  // parent's id, name and null parentId back over the child's.
  return { ...parent, id, name: { en, ar }, description: { en: aboutEn, ar: aboutAr }, parentId: parent.id };
});

/** No endpoint changes a speciality, so all servers of a process share them. */
export const specialities = [...MAIN, ...CHILDREN];
