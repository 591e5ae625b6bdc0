import { StyleSheet, View } from 'react-native';
import { Block } from '@/components/Block';
import { Dialog } from '@/components/Dialog';
import { DialogAnswers } from '@/components/DialogAnswers';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { withWholeDates } from '@/foundation/format/withWholeDates';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { notificationTitleBySubType } from '../rules/notificationTitleBySubType';

interface NotificationPopupModalProps {
  visible: boolean;
  data: { subType?: string };
  title: string;
  body: string;
  open: () => void;
  onHide: () => void;
}

/** Shows a push notification that arrived while the app is in the foreground. */
export function NotificationPopupModal({
  visible,
  data,
  title,
  body,
  open,
  onHide,
}: NotificationPopupModalProps) {
  const heading = notificationTitleBySubType(data.subType);
  return (
    <Dialog
      visible={visible}
      onDismiss={onHide}
      label={heading}
      rise={SIZES.BASE * 4}
      style={styles.box}
      contentStyle={styles.content}
    >
      <Block center>
        <Icon name="bell" size={SIZES.ICON_LARGE} />
      </Block>
      <Text h4 secondary center>
        {heading}
      </Text>
      <Text h2 bold ternary center>
        {title}
      </Text>
      <TypedText h3 h4={false} center left={false} ternary={false} text={withWholeDates(body)} />
      <View style={styles.answers}>
        <DialogAnswers
          safeText={t('notificationsScr:close')}
          onSafePress={onHide}
          primary
          text={t('notificationsScr:open')}
          onPress={open}
        />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { width: '90%', minHeight: 200 },
  content: { gap: SIZES.BASE / 2 },
  answers: { marginTop: SIZES.BASE / 2 },
});
