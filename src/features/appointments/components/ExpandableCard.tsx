import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { ModeIcons } from '@/components/ModeIcons';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import {
  convertToLocalOnlyDateWithDay,
  convertToLocalOnlyDateWithDayAr,
  convertToLocalOnlyTime,
  convertToLocalOnlyTimeAr,
} from '@/foundation/format/dates';
import { isRTL, t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import { shownPaymentStatus } from '../shared/appointmentRules';
import { JoinButton } from '../shared/JoinButton';
import { APPROVED } from '../state/AppointmentStatus';
import { AppointmentStatusDot, PaymentStatusDot } from './statusDots';

interface ExpandableCardProps {
  appointment: AppointmentDTO;
  /** The name of the other party. */
  name: string;
  imageUrl?: string | null;
  /** Whether the user can join the call, by the rule of his role. */
  joinable: boolean;
  onJoin: () => void;
  onToggle?: () => void;
  onDetails: () => void;
  /** The part that unfolds, above the button to the details. */
  children: ReactNode;
}

const doNothing = () => {};

/** An appointment in a list, for either role. */
export function ExpandableCard(props: ExpandableCardProps) {
  const { appointment, name, joinable } = props;
  const { clinic, videoMode, messageMode, startTime } = appointment;
  const [expanded, setExpanded] = useState(false);
  const offersJoin = joinable && appointment.status === APPROVED;
  const day = (isRTL ? convertToLocalOnlyDateWithDayAr : convertToLocalOnlyDateWithDay)(startTime);

  function toggle() {
    setExpanded(!expanded);
    props.onToggle?.();
  }

  return (
    <View role="listitem" style={styles.card}>
      <Touchable role="button" aria-expanded={expanded} onPress={toggle} style={styles.header}>
        <Avatar name={name} uri={props.imageUrl} />
        <View style={styles.lines}>
          <View style={styles.line}>
            <Text h5 left style={styles.grows}>
              {appointment.specialityDTO?.name}
            </Text>
            <ModeIcons modes={clinic ? ['clinic'] : [videoMode && 'video', messageMode && 'chat']} />
            <Icon name={expanded ? 'chevronUp' : 'chevronDown'} size={20} />
          </View>
          <View style={styles.line}>
            <Text h3 bold left ternary numberOfLines={3} style={styles.grows}>
              {name}
            </Text>
            {!offersJoin && <AppointmentStatusDot small appointment={appointment} />}
          </View>
          {!!day && (
            <Text h4 left>
              {day}
            </Text>
          )}
          <View style={[styles.line, styles.apart]}>
            <Text h4 left>
              {(isRTL ? convertToLocalOnlyTimeAr : convertToLocalOnlyTime)(startTime)}
            </Text>
            {!joinable && shownPaymentStatus(appointment) != null && (
              // Both statuses can read "Pending". The wallet icon marks that of the payment.
              <View style={[styles.line, styles.shrinks]}>
                <Icon name="wallet" size={SIZES.ICON} color={COLORS.TEXT_PRIMARY} />
                <PaymentStatusDot small appointment={appointment} />
              </View>
            )}
          </View>
        </View>
      </Touchable>
      {offersJoin && (
        <View style={styles.body}>
          <JoinButton name={name} onPress={props.onJoin} />
        </View>
      )}
      {expanded && (
        // A tap beside the buttons folds the card too, and a long press selects text. A screen reader uses the
        // header.
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={toggle}
          onLongPress={doNothing}
          style={styles.body}
        >
          {props.children}
          <Button primary text={t('appointmentCard:viewDetails')} onPress={props.onDetails} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, padding: 0, marginBottom: SIZES.BASE * 0.75 },
  header: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75, padding: SIZES.BASE },
  lines: { flex: 1, gap: SIZES.BASE / 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 2 },
  apart: { justifyContent: 'space-between' },
  shrinks: { flexShrink: 1 },
  // Without `minWidth`, one long word would push its neighbours out of the card.
  grows: { flex: 1, minWidth: 0 },
  body: { gap: SIZES.BASE * 0.75, padding: SIZES.BASE, paddingTop: 0 },
});
