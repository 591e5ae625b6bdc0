import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Dialog } from '../Dialog';
import { DialogAnswers } from '../DialogAnswers';
import { Icon, type IconName } from '../Icon';
import { Input } from '../Input';
import { Text } from '../Text';

interface ReasonDialogProps {
  visible: boolean;
  title: string;
  question: string;
  icon?: IconName;
  /** A choice that stands between the question and the text field. */
  children?: ReactNode;
  /** For a dialog that asks for the choice alone. */
  withoutText?: boolean;
  /** False while something other than the reason is missing. */
  canContinue?: boolean;
  /** True while the request runs. Keep the dialog open until it ends: if it fails, nothing that was typed is lost. */
  busy?: boolean;
  onHide: () => void;
  /** Gets the reason as it was typed. It is up to the caller to close the dialog. */
  onConfirm: (reason: string) => void;
}

/** Asks for a reason before something that cannot be undone. The field is empty each time the dialog opens. */
export function ReasonDialog(props: ReasonDialogProps) {
  const { visible, title, question, icon = 'warning', onHide } = props;
  // The reason is held out here, since `Dialog` unmounts its content while a push message has led to another page.
  const [opening, setOpening] = useState({ visible, reason: '' });
  if (opening.visible !== visible) setOpening({ visible, reason: '' });
  return (
    <Dialog visible={visible} label={title} ignoreBackdrop onDismiss={onHide} contentStyle={styles.content}>
      <View style={styles.heading}>
        <Icon name={icon} size={SIZES.ICON_LARGE} color={COLORS.RED} />
        <Text h2 bold red center role="heading">
          {title}
        </Text>
      </View>
      <Text h4 center>
        {question}
      </Text>
      {props.children}
      <Answer {...props} reason={opening.reason} onChange={(reason) => setOpening({ visible, reason })} />
    </Dialog>
  );
}

interface AnswerProps extends ReasonDialogProps {
  reason: string;
  onChange: (reason: string) => void;
}

function Answer({ withoutText, canContinue = true, busy, reason, onChange, onHide, onConfirm }: AnswerProps) {
  return (
    <>
      {!withoutText && (
        <Input
          multiline
          height={SIZES.BASE * 6}
          value={reason}
          editable={!busy}
          onChangeText={onChange}
          placeholder={t('AppointmentDetails:cancellationReason')}
          style={styles.field}
        />
      )}
      <DialogAnswers
        safeText={t('AppointmentsScreen:dismiss')}
        onSafePress={onHide}
        red
        text={t('AppointmentDetails:continue')}
        loading={busy}
        disabled={busy || !canContinue || (!withoutText && reason === '')}
        onPress={() => onConfirm(reason)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: SIZES.BASE },
  heading: { alignItems: 'center', gap: SIZES.BASE / 4 },
  field: { marginBottom: 0, borderColor: COLORS.PRIMARY },
});
