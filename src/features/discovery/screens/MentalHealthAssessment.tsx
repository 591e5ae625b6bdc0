/*
 * Offers the self-tests as a column of buttons and reports the pressed one through `onOpen`. It
 * opens nothing itself, so the caller decides where a test leads.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { StepProgress } from '@/components/StepProgress';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

/**
 * The order here is the order of the buttons. Each entry is also part of a translation key, so
 * 'anxiety' reads its label from `mentalHealth:anxiety`, and a new entry needs such a text.
 */
const SELF_TESTS = [
  'depression',
  'anxiety',
  'autism',
  'personalityDisorder',
  'socialAnxiety',
  'parenting',
] as const;

export type SelfTest = (typeof SELF_TESTS)[number];

interface MentalHealthAssessmentProps {
  isLoggedIn: boolean;
  onOpen: (test: SelfTest) => void;
}

export function MentalHealthAssessment({ isLoggedIn, onOpen }: MentalHealthAssessmentProps) {
  return (
    <GlobalWrapper scroll style={styles.page}>
      {isLoggedIn && <StepProgress step={1} />}
      <Text h2 bold ternary left role="heading">
        {t('mentalHealth:whichQuiz')}
      </Text>
      {SELF_TESTS.map((test) => (
        <Button
          key={test}
          primary
          main
          text={t(`mentalHealth:${test}`).trim()}
          onPress={() => onOpen(test)}
        />
      ))}
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({ page: { gap: SIZES.BASE } });
