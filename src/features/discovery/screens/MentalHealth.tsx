/*
 * Shows the mental health specialities below an invitation to a quiz. The parent supplies the
 * reading and the two callbacks, and pulling the page down reads again. Entries without a name are
 * dropped first, and what is left decides between a retry row and `Loaded`, which covers loading,
 * an empty list and the cards.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { NoDataFound } from '@/components/NoDataFound';
import { RetryRow } from '@/components/RetryRow';
import { StepProgress } from '@/components/StepProgress';
import { Text } from '@/components/Text';
import { TourStep, useTourOnce } from '@/components/Tour';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { SpecialityWithDoctorCount } from '@/records';
import type { Reading } from '@/store/useRead';
import { MentalHealthSpecialityCard } from '../components/MentalHealthSpecialityCard';

interface MentalHealthProps {
  isLoggedIn: boolean;
  /**
   * Carries the data together with its `failed` state and `reload`, so the page can tell a failure
   * from an empty answer.
   */
  specialities: Reading<SpecialityWithDoctorCount[]>;
  onQuiz: () => void;
  /**
   * Receives the whole entry, so the parent can use more than its id.
   */
  onBook: (speciality: SpecialityWithDoctorCount) => void;
}

export function MentalHealth({ isLoggedIn, specialities, onQuiz, onBook }: MentalHealthProps) {
  useTourOnce('MentalHealthOverlay');
  // Null stands for data that has not arrived, and an empty list for an answer without named
  // entries. Keeping the two apart lets `Loaded` choose between its skeleton and the empty notice.
  const named = specialities.data?.filter(({ specialityName }) => specialityName != null) ?? null;
  // A failure takes the place of the cards only when there are none to show. If a reload fails
  // while three named specialities are held, the three cards stay; with no data or an empty list,
  // the retry row appears.
  return (
    <GlobalWrapper scroll onRefresh={specialities.reload} style={styles.page}>
      {isLoggedIn && <StepProgress step={1} />}
      <Text h2 bold ternary left role="heading">
        {t('mentalHealth:howHelp')}
      </Text>
      <TourStep name="Quiz" order={1} text={t('Overlays:mentalHealthQuiz')} style={styles.quiz}>
        <Text h3 white center>
          {t('mentalHealth:ifNeedHelp')}
        </Text>
        <Button white width="60%" text={t('mentalHealth:takeQuiz')} onPress={onQuiz} />
      </TourStep>
      {specialities.failed && !named?.length ? (
        // `Loaded` shows a failure over a whole page. Here, below the quiz, its button would lie out of sight.
        <RetryRow onRetry={specialities.reload} />
      ) : (
        <Loaded
          read={{ ...specialities, data: named }}
          skeleton={<LoadingAnimation />}
          empty={<NoDataFound noDataImage content={t('registerScreen:specialtyNotFound')} />}
        >
          {(all) =>
            all.map((speciality) => (
              <MentalHealthSpecialityCard
                key={speciality.specialityId}
                speciality={speciality}
                onBook={() => onBook(speciality)}
              />
            ))
          }
        </Loaded>
      )}
    </GlobalWrapper>
  );
}

/**
 * `card` is spread first so that the quiz's own background and alignment win over any that it
 * sets.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.BASE },
  quiz: { ...card, alignItems: 'center', gap: SIZES.BASE, backgroundColor: COLORS.PRIMARY },
});
