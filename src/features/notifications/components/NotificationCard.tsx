import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { CardButtons } from '@/components/CardButtons';
import { confirmDeletion } from '@/components/confirmDeletion';
import { Illustration } from '@/components/Illustration';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TypedText } from '@/components/TypedText';
import { ownFailureText } from '@/foundation/api';
import { convertToLocalOnlyTime, convertToLocalOnlyTimeAr } from '@/foundation/format/dates';
import { convertToLocalInDigitsFormatOnlyYear } from '@/foundation/format/DateUtils';
import { fullName } from '@/foundation/format/fullName';
import { withWholeDates } from '@/foundation/format/withWholeDates';
import { isRTL, t } from '@/foundation/i18n';
import { card, isTextLarge, SIZES } from '@/foundation/theme';
import type { NotificationRecord } from '@/records';
import { useWrite } from '@/store/useWrite';
import { metaIn } from '../rules/metaIn';
import { notificationTitleBySubType } from '../rules/notificationTitleBySubType';
import type { NotificationTab } from '../rules/sortIntoTabs';
import { changeNotification } from '../state/notifications';

interface NotificationCardProps {
  record: NotificationRecord;
  tab: NotificationTab;
  /** Disables the card's two buttons. The notification itself can still be opened. */
  disabled: boolean;
  onOpen: (record: NotificationRecord) => void;
}

const PICTURE = 50;

export function NotificationCard({ record, tab, disabled, onOpen }: NotificationCardProps) {
  const { id, sender, createdAt } = record;
  const meta = metaIn(record.meta);
  const marking = useWrite(changeNotification, { errorText: ownFailureText });
  const removal = useWrite(changeNotification, { errorText: ownFailureText });
  // Opening a notification also marks it as read. The user has not asked for that, so he is not told if it fails.
  const noting = useWrite(changeNotification, { silent: true });
  const isLocked = disabled || marking.busy || removal.busy || noting.busy;
  const isUnread = tab === 'unread';

  function open() {
    onOpen(record);
    if (tab !== 'system') noting.send({ id, status: 'read' });
  }

  return (
    <View role="listitem" style={styles.card}>
      <Touchable role="button" onPress={open} style={styles.content}>
        {sender?.imageUrl ? (
          <Avatar name={fullName(sender)} uri={sender.imageUrl} size={PICTURE} />
        ) : (
          <Illustration name="logo" width={PICTURE} height={PICTURE} />
        )}
        <View style={styles.texts}>
          <TypedText bold text={meta?.title || notificationTitleBySubType(record.subType)} />
          <TypedText ternary={false} text={withWholeDates((meta ?? record).message ?? '')} />
        </View>
        <View style={styles.time}>
          <Text h5>{convertToLocalInDigitsFormatOnlyYear(createdAt)}</Text>
          <Text h5>{(isRTL ? convertToLocalOnlyTimeAr : convertToLocalOnlyTime)(createdAt)}</Text>
        </View>
      </Touchable>
      {tab !== 'system' && (
        <CardButtons
          change={{
            text: t(isUnread ? 'notificationsScr:read' : 'notificationsScr:unread'),
            loading: marking.busy,
            disabled: isLocked,
            onPress: () => marking.send({ id, status: isUnread ? 'read' : 'unread' }),
          }}
          remove={{
            text: t('notificationsScr:delete'),
            loading: removal.busy,
            disabled: isLocked,
            onPress: () =>
              confirmDeletion('Alert:delete', 'Alert:confirm', () => removal.send({ id, status: 'delete' })),
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75, padding: SIZES.BASE * 0.75 },
  content: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: SIZES.BASE / 2 },
  texts: { flex: 1, gap: SIZES.BASE / 4 },
  // Beside large text, the time would leave the message room for one word a line.
  time: isTextLarge()
    ? { flexDirection: 'row', flexWrap: 'wrap', width: '100%', columnGap: SIZES.BASE / 2 }
    : { alignItems: 'flex-end' },
});
