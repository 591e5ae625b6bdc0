/*
 * Lays out one recovery step: a heading with a close button, a subtitle, the fields, and a submit
 * button with an optional footer. It keeps no state, so the caller supplies the texts, the fields
 * and both handlers, and decides what comes next.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

interface RecoveryStepProps {
  title: string;
  subtitle: string;
  children: ReactNode;
  buttonText: string;
  /**
   * Acts on the submit button alone, which then shows that it is loading and takes no press. The
   * close button stays active, and `children` and `footer` learn of the wait only from the caller.
   */
  busy: boolean;
  onSubmit: () => void;
  onClose: () => void;
  /** Below the button. */
  footer?: ReactNode;
}

/** What the three steps of the password recovery have in common. */
export function RecoveryStep(props: RecoveryStepProps) {
  return (
    <View style={styles.step}>
      <View>
        <View style={styles.header}>
          <Text h1 bold ternary left role="heading" style={styles.title}>
            {props.title}
          </Text>
          <IconButton
            name="close"
            color={COLORS.TEXT_PRIMARY}
            label={t('notificationsScr:close')}
            onPress={props.onClose}
            style={styles.close}
          />
        </View>
        <Text h4 left>
          {props.subtitle}
        </Text>
      </View>
      <View style={styles.fields}>{props.children}</View>
      <View style={styles.actions}>
        <Button
          secondary
          main
          text={props.buttonText}
          loading={props.busy}
          disabled={props.busy}
          onPress={props.onSubmit}
        />
        {props.footer}
      </View>
    </View>
  );
}

/**
 * Both the step and its fields grow, so spare height goes to the fields and pushes the button to
 * the bottom. This needs a parent that has height to give.
 */
const styles = StyleSheet.create({
  step: { flexGrow: 1, gap: SIZES.BASE * 1.5 },
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  close: { marginEnd: -10 },
  fields: { flexGrow: 1 },
  actions: { gap: SIZES.BASE / 2 },
});
