/*
 * Holds the seeded banners, with titles in both languages. Each row spreads a preset for its
 * audience or kind and then adds a title and, where it leads somewhere, a screen, link or
 * speciality. The exported list gives the rows their ids at load time.
 */
import type { Banner, TargetGroup } from '@/records';
import type { InBothLanguages } from '../refusals';

export interface PublishedBanner extends Omit<Banner, 'title' | 'media'> {
  bannerId: number;
  kind: 'generic' | 'offer';
  /** Without it patients and doctors both see the banner. */
  userType?: TargetGroup['userType'];
  title: InBothLanguages;
}

const CARDIOLOGY = 3;
const forPatients = { kind: 'generic', userType: 'patients', country_list: null } as const;
/**
 * Unlike the other two presets this one sets no `country_list`, so a doctor row states its own:
 * null, a country value, or nothing at all.
 */
const forDoctors = { kind: 'generic', userType: 'doctors' } as const;
const offer = { kind: 'offer', country_list: null } as const;

const rows: Omit<PublishedBanner, 'bannerId'>[] = [
  {
    ...forPatients,
    title: { en: 'Talk to a heart doctor', ar: 'تحدّث مع طبيب قلب' },
    openMobileApplicationScreen: 'DoctorsListing',
    specialityId: CARDIOLOGY,
  },
  {
    ...forPatients,
    title: { en: 'Ten ways to sleep better', ar: 'عشر طرق لنوم أفضل' },
    externalLink: 'https://vireta.example/articles/sleep',
  },
  { ...forPatients, title: { en: 'Drink water, walk daily', ar: 'اشرب الماء وامشِ كل يوم' } },
  { ...forDoctors, title: { en: 'Thank you for your care', ar: 'شكرًا على رعايتكم' }, country_list: null },
  { ...forDoctors, title: { en: 'Meet us in Tripoli', ar: 'نلقاكم في طرابلس' }, country_list: 'x_LY' },
  { ...forDoctors, title: { en: 'Meet us in Cairo', ar: 'نلقاكم في القاهرة' }, country_list: 'x_EG' },
  { ...forDoctors, title: { en: 'News in cardiology', ar: 'جديد طب القلب' }, SpecialityId: CARDIOLOGY },
  {
    ...offer,
    title: { en: 'Top up in a minute', ar: 'عبّئ رصيدك في دقيقة' },
    openMobileApplicationScreen: 'Wallet',
  },
  {
    ...offer,
    title: { en: 'A check-up for less', ar: 'فحص شامل بسعر أقل' },
    externalLink: 'https://vireta.example/offers/check-up',
  },
];

/**
 * Ids follow the order of the rows, so "Meet us in Tripoli", the fifth row, is banner 5. A row
 * inserted higher up shifts the ids of those below it; append to keep them stable.
 */
export const banners: PublishedBanner[] = rows.map((row, index) => ({ bannerId: index + 1, ...row }));
