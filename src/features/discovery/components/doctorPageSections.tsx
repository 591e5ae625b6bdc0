/*
 * Holds the sections of a doctor's page: the facts about the doctor, the certificates and the
 * reviews. Each one draws its own white card from the data it is given and fetches nothing. The
 * small components at the end give them a common look for headings, values and labelled rows. Ages
 * and years of practice are worked out from the clock at the time of drawing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { useNow } from '@/foundation/clock';
import { convertToCalendarDate, toServerFormat3 } from '@/foundation/format/dates';
import { convertToCalendarDateAr } from '@/foundation/format/DateUtils';
import { isRTL, t } from '@/foundation/i18n';
import { card, COLORS, isTextHuge, SIZES } from '@/foundation/theme';
import type { DoctorDTO, DoctorReview, DoctorSpeciality } from '@/records';
import { certificateAgeText, practiceText } from '../rules/doctorTexts';
import { primarySpeciality, secondarySpecialities } from '../state/doctorRecord';

/**
 * The rows for experience and main speciality are drawn even when they have no value, while
 * biography, title and sub-specialities disappear when empty. The double negations matter: a bare
 * 0 or empty string would be rendered as text outside a Text, which React Native does not allow.
 */
export function About({ doctor }: { doctor: DoctorDTO }) {
  const main = primarySpeciality(doctor);
  const subs = secondarySpecialities(doctor);
  // Passed down to each Held, so all durations in the section are counted to the same moment.
  const now = useNow();
  return (
    <View style={styles.section}>
      {!!doctor.biography && (
        <Text h4 left style={[styles.written, styles.biography]}>
          {doctor.biography}
        </Text>
      )}
      {!!doctor.title && (
        <Row label={t('professionalProfile:title')}>
          <Value>{doctor.title}</Value>
        </Row>
      )}
      <Row label={t('doctorProfile:experience')}>
        {!!main?.years && <Value>{practiceText(main.years, now)}</Value>}
      </Row>
      <Row label={t('doctorProfile:mainSpecialty')}>{main && <Held speciality={main} now={now} />}</Row>
      {subs.length > 0 && (
        <Row label={t('doctorProfile:subSpecialty')}>
          {subs.map((sub) => (
            <Held key={sub.specialityId} speciality={sub} now={now} />
          ))}
        </Row>
      )}
    </View>
  );
}

/**
 * useNow has to stay above the early return, because React needs the same hooks to run on every
 * render. A missing list and an empty one both draw nothing, not even the heading.
 */
export function Certifications({ certifications }: Partial<Pick<DoctorDTO, 'certifications'>>) {
  const now = useNow();
  if (!certifications?.length) return null;
  return (
    <View style={styles.section}>
      <Heading>{t('doctorProfile:certifications')}</Heading>
      {certifications.map(({ title, year }, place) => (
        <View key={place} style={styles.certificate}>
          <View style={styles.frame}>
            <Icon name="certificate" size={20} color={COLORS.TEXT_PRIMARY} />
          </View>
          <View style={styles.values}>
            <Value>{title}</Value>
          </View>
          <Text h5 right>
            {certificateAgeText(year, now)}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Unlike the certificates, an empty list keeps its heading and shows a text in place of the
 * entries. The date is converted for the page's language, with toServerFormat3 as the fallback
 * when that gives nothing. The dividing line is skipped for the first entry, so three reviews have
 * two lines.
 */
export function Reviews({ reviews }: { reviews: DoctorReview[] }) {
  return (
    <View style={styles.section}>
      <Heading>{t('doctorProfile:reviews')}</Heading>
      {reviews.length === 0 && (
        <Text h4 left>
          {t('AppointmentsScreen:noDataFound')}
        </Text>
      )}
      {reviews.map(({ date, comments }, place) => (
        <View key={place} style={place > 0 && styles.ruled}>
          <Text h5 secondary left>
            {(isRTL ? convertToCalendarDateAr : convertToCalendarDate)(date) || toServerFormat3(date)}
          </Text>
          <Text h4 left style={styles.written}>
            {comments}
          </Text>
        </View>
      ))}
    </View>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text h3 bold ternary left role="heading">
    {children}
  </Text>
);

const Value = ({ children }: { children: string }) => (
  <Text h4 bold ternary left>
    {children}
  </Text>
);

/**
 * The fixed label width lines up the values of successive rows. With huge text all three row
 * styles are dropped, so the label stands above its value and both can use the full width.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={!isTextHuge() && styles.row}>
    <Text h4 secondary left style={!isTextHuge() && styles.label}>
      {label}
    </Text>
    <View style={!isTextHuge() && styles.values}>{children}</View>
  </View>
);

/**
 * The round brackets around the practice text are shown on the screen; they are not part of the
 * code. Without years, the name stands alone.
 */
const Held = ({ speciality, now }: { speciality: DoctorSpeciality; now: number }) => (
  <View>
    <Value>{speciality.specialityName}</Value>
    {!!speciality.years && (
      <Text h5 left>
        ({practiceText(speciality.years, now)})
      </Text>
    )}
  </View>
);

/**
 * The sections spread the shared card style first, then add their own gap.
 */
const styles = StyleSheet.create({
  section: { ...card, gap: SIZES.BASE * 0.75 },
  // People write in either language, whichever the page is in.
  written: { writingDirection: 'auto' },
  biography: { paddingBottom: SIZES.BASE * 0.75, borderBottomWidth: 1, borderBottomColor: COLORS.TERNARY },
  row: { flexDirection: 'row', gap: SIZES.BASE / 2 },
  label: { width: 120 },
  values: { flex: 1, gap: SIZES.BASE / 2 },
  certificate: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
  frame: { padding: SIZES.BASE / 2, borderRadius: SIZES.BASE * 2, backgroundColor: COLORS.GREY_LIGHT },
  ruled: { paddingTop: SIZES.BASE * 0.75, borderTopWidth: 1, borderTopColor: COLORS.GREY_LIGHT },
});
