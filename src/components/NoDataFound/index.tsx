import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Button } from '../Button';
import { GlobalWrapper } from '../GlobalWrapper';
import { LiveText } from '../LiveText';
import { NoConversations, NoDataFoundImage, NoRecordsImage } from './pictures';

interface NoDataFoundProps {
  content?: string;
  muted?: boolean;
  color?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  noDataImage?: boolean;
  noRecordImage?: boolean;
  noConversations?: boolean;
  /** Needs `buttonText` and `onPress` too. */
  button?: boolean;
  buttonText?: string;
  onPress?: () => void;
  /** Lets the area be pulled to refresh. */
  onRefresh?: () => void;
}

/** Shown in place of a list that has nothing to show. */
export function NoDataFound(props: NoDataFoundProps) {
  const { content, muted, color, button, buttonText, onPress, onRefresh } = props;
  return (
    <GlobalWrapper scroll={!!onRefresh} onRefresh={onRefresh}>
      <Block style={[styles.area, props.style]}>
        <Block style={styles.pictures}>
          {props.noDataImage && <NoDataFoundImage />}
          {props.noRecordImage && <NoRecordsImage />}
          {props.noConversations && <NoConversations />}
        </Block>
        <LiveText
          h3
          center
          color={muted ? COLORS.MUTED : color}
          style={[styles.sentence, props.textStyle]}
          text={content || t('AppointmentsScreen:noDataFound')}
        />
        {button && !!buttonText && onPress && (
          <Button primary width="60%" text={buttonText} onPress={onPress} style={styles.button} />
        )}
      </Block>
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  // This area is not positioned absolutely, so on a short screen it scrolls instead of lying over what is below.
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 50 - SIZES.BASE },
  pictures: { alignItems: 'center', marginBottom: 15 },
  sentence: { maxWidth: 240 },
  button: { marginTop: SIZES.BASE },
});
