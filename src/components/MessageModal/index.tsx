import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Button } from '../Button';
import { Dialog } from '../Dialog';
import { Text } from '../Text';

interface MessageModalProps {
  visible?: boolean;
  image?: ReactNode;
  title?: string;
  content?: string;
  /** A button shows only with both its label and its action. */
  acceptButton?: string;
  acceptButtonAction?: () => void;
  /** Replaces the red fill. */
  acceptButtonStyle?: StyleProp<ViewStyle>;
  cancelButton?: string;
  cancelButtonAction?: () => void;
  cancelButtonStyle?: StyleProp<ViewStyle>;
  /** Called once the message has faded out. Android does not report this. */
  onHide?: () => void;
}

/** It stays until the caller clears `visible`: the back key and a touch on the backdrop do not close it. */
export function MessageModal(props: MessageModalProps) {
  const { visible, image, title, content, onHide } = props;
  const { acceptButton, acceptButtonAction, acceptButtonStyle, cancelButton, cancelButtonAction } = props;
  const half = Math.min(useWindowDimensions().width / 2, 320);

  return (
    <Dialog visible={visible} onClosed={onHide} label={title || content} contentStyle={styles.content}>
      {image}
      <Block style={styles.texts}>
        {!!title && (
          <Text h1 medium ternary center role="heading">
            {title}
          </Text>
        )}
        {!!content && (
          <Text h3 medium ternary={!title} center>
            {content}
          </Text>
        )}
      </Block>
      {!!acceptButton && acceptButtonAction && (
        <Button
          red={!acceptButtonStyle}
          width={half}
          text={acceptButton}
          onPress={acceptButtonAction}
          style={acceptButtonStyle}
        />
      )}
      {!!cancelButton && cancelButtonAction && (
        <Button
          outline
          primary
          width={half}
          text={cancelButton}
          onPress={cancelButtonAction}
          style={props.cancelButtonStyle}
        />
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SIZES.BASE },
  texts: { alignSelf: 'stretch', gap: SIZES.BASE / 2 },
});
