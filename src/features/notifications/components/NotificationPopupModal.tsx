import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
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

/** A push that arrived while the app is in front. */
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
      <TypedText h3 h4={false} center left={false} ternary={false} text={body} />
      <Block row style={styles.buttons}>
        <Button primary outline text={t('notificationsScr:close')} onPress={onHide} />
        <Button primary text={t('notificationsScr:open')} onPress={open} />
      </Block>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { width: '90%', minHeight: 200 },
  content: { gap: SIZES.BASE / 2 },
  buttons: { gap: SIZES.BASE / 2, marginTop: SIZES.BASE / 2 },
});
