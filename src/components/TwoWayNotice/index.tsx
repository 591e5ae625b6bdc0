import { StyleSheet } from 'react-native';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { Dialog } from '../Dialog';
import { DialogAnswers } from '../DialogAnswers';
import { Text } from '../Text';

type Way = [label: TranslationKey, onPress: () => void];

interface TwoWayNoticeProps {
  visible: boolean;
  text: TranslationKey;
  /** The labels and actions of the two buttons. The second one goes on with what the user was doing. */
  ways: [Way, Way];
  /** True if going on gives something up. */
  danger?: boolean;
  onDismiss?: () => void;
}

/** A dialog with one sentence and two buttons. */
export function TwoWayNotice({ visible, text, ways, danger, onDismiss }: TwoWayNoticeProps) {
  const [[otherWay, takeOther], [wayOn, goOn]] = ways;
  return (
    <Dialog visible={visible} label={t(text)} onDismiss={onDismiss} contentStyle={styles.content}>
      <Text h3 center>
        {t(text)}
      </Text>
      <DialogAnswers
        safeText={t(otherWay)}
        onSafePress={takeOther}
        primary={!danger}
        red={danger}
        text={t(wayOn)}
        onPress={goOn}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 220, justifyContent: 'space-evenly', gap: SIZES.BASE },
});
