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
  /** Absent while the call is being opened. */
  problem?: Problem;
  onRetry: () => void;
  onGiveUp: () => void;
  /** Opens the appointment's page, which tells its status, and has a button for the call once it can be joined. */
  onOpenDetails: () => void;
  /** Opens the patient card. Only doctors have one, and may have unsaved words in it. */
  onOpenCard?: () => void;
}

/**
 * Shown in place of the call while it is being opened, and says why if there is none. A doctor's page has no
 * arrow and the back key does nothing there, so there is always a button that leads out.
 */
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
