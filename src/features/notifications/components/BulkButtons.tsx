import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { ownFailureText } from '@/foundation/api';
import { confirmDeletion } from '@/components/confirmDeletion';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { useWrite } from '@/store/useWrite';
import { changeAllNotifications } from '../state/notifications';

const OF_TAB = {
  unread: {
    mark: { status: 'markAllAsRead', label: 'mainNotification:markAllRead' },
    remove: { status: 'deleteAllUnRead', label: 'mainNotification:deletAllUnread' },
  },
  read: {
    mark: { status: 'markAllAsUnRead', label: 'mainNotification:markAllUnread' },
    remove: { status: 'deleteAllRead', label: 'mainNotification:deletAllread' },
  },
} as const;

/** Marks or deletes all that a tab lists. */
export function BulkButtons({ tab, disabled }: { tab: keyof typeof OF_TAB; disabled: boolean }) {
  const { mark, remove } = OF_TAB[tab];
  const marking = useWrite(changeAllNotifications, { errorText: ownFailureText });
  const removal = useWrite(changeAllNotifications, { errorText: ownFailureText });
  const isLocked = disabled || marking.busy || removal.busy;
  return (
    <Block row style={styles.row}>
      <Button
        white
        text={t(mark.label)}
        loading={marking.busy}
        disabled={isLocked}
        onPress={() => marking.send({ status: mark.status })}
        style={styles.mark}
      />
      <Button
        red
        text={t(remove.label)}
        loading={removal.busy}
        disabled={isLocked}
        onPress={() =>
          confirmDeletion('Alert:deleteAll', 'Alert:ok', () => removal.send({ status: remove.status }))
        }
        style={styles.remove}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { gap: SIZES.BASE * 0.75 },
  mark: { flex: 3 },
  remove: { flex: 2 },
});
