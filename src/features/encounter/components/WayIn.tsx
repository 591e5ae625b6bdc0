import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Illustration } from '@/components/Illustration';
import { LiveText } from '@/components/LiveText';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { t } from '@/foundation/i18n';
import { card, SIZES } from '@/foundation/theme';
import type { Problem } from '../hooks/useChannelInfo';

interface WayInProps {
  /** Without one the call is on its way. */
  problem?: Problem;
  onRetry: () => void;
  onGiveUp: () => void;
  /** There one reads what has become of the appointment, and joins once the call opens. */
  onOpenDetails: () => void;
  /** The doctor's, who may have words in it. */
  onOpenCard?: () => void;
}

/** Before a call. A doctor's page has no arrow and the back key is held, so there is always a button that leads out. */
export function WayIn({ problem, onRetry, onGiveUp, onOpenDetails, onOpenCard }: WayInProps) {
  const leave = { text: t('encounterScr:leave'), onPress: onGiveUp };
  const retry = { text: t('Generic:refresh'), onPress: onRetry };
  const details = { text: t('appointmentCard:viewDetails'), onPress: onOpenDetails };
  const waysOn = {
    refused: [details, leave],
    joinedElsewhere: [leave, retry],
    failed: [retry, leave],
  } as const;
  const [first, second] = waysOn[problem?.why ?? 'failed'];
  const buttons = problem ? (
    <>
      <Button main primary {...first} />
      <Button white {...second} />
      {onOpenCard && <Button white text={t('encounterScr:patientCard')} onPress={onOpenCard} />}
    </>
  ) : (
    <Button white {...leave} />
  );
  return (
    <GlobalWrapper scroll footer={buttons} style={!!problem && styles.problemPage}>
      {problem ? (
        <View style={styles.card}>
          <Illustration name={problem.why ? 'callAtRest' : 'oops'} width={160} />
          <LiveText role="alert" text={problem.text} h3 center style={styles.problem} />
        </View>
      ) : (
        <LoadingAnimation />
      )}
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  problemPage: { justifyContent: 'center' },
  card: { ...card, alignItems: 'center', gap: SIZES.BASE * 1.5, paddingVertical: SIZES.BASE * 2 },
  problem: { maxWidth: 300 },
});
