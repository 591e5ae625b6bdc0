import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { Illustration } from '@/components/Illustration';
import { Text } from '@/components/Text';
import { COLORS, SIZES } from '@/foundation/theme';
import { stepStyles } from './styles';

interface TopUpSuccessfullModalProps {
  text: string;
  /** Lines under the text, such as with whom and when. */
  details?: string[];
  btnText: string;
  onPress: () => void;
  fullScreen?: boolean;
  /** The appointment has been called off since, so the picture of success is left out. */
  isOver?: boolean;
  /** Shown above the button, such as a record that was not saved. The picture is smaller then. */
  children?: ReactNode;
}

/** The last page of a booking. Only its button leads out of it. */
export function TopUpSuccessfullModal({
  text,
  details = [],
  btnText,
  onPress,
  fullScreen,
  isOver,
  children,
}: TopUpSuccessfullModalProps) {
  return (
    <Dialog
      visible
      label={text}
      backdropColor={fullScreen ? COLORS.WHITE : undefined}
      style={fullScreen && styles.window}
      contentStyle={styles.content}
    >
      <Block middle style={[stepStyles.group, styles.message]}>
        {!isOver && <Illustration name="booked" width={children ? 140 : fullScreen ? 280 : 200} />}
        <Text h1={fullScreen} h2={!fullScreen} bold center ternary role="heading">
          {text}
        </Text>
        {details.map((line) => (
          <Text key={line} h3 center>
            {line}
          </Text>
        ))}
      </Block>
      {children}
      <Button primary main text={btnText} onPress={onPress} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, width: '100%' },
  content: { flexGrow: 1, gap: SIZES.BASE * 1.5 },
  message: { flexGrow: 1 },
});
