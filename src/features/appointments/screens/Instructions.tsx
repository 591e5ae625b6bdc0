import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

const FILLER =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum.';

export const Instructions = () => (
  <>
    <View style={styles.half}>
      <TypedText text={FILLER} style={styles.filler} />
    </View>
    <View style={styles.half}>
      <Text h3 bold center>
        {t('AppointmentsScreen:instructionMsg')}
      </Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  half: { flexGrow: 1, justifyContent: 'center', paddingBottom: SIZES.BASE },
  filler: { textAlign: 'center', fontSize: SIZES.H3, lineHeight: SIZES.H3 * 1.4 },
});
