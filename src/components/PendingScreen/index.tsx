/*
 * Shows a static placeholder: an illustration above two centred, translated texts. It takes no
 * props and keeps no state, so it needs nothing from the route that shows it, and the width limit
 * keeps the texts narrow on wide screens.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Illustration } from '../Illustration';
import { Text } from '../Text';

/** Stands on every route whose feature is not built yet. */
export function PendingScreen() {
  return (
    <Block flex middle style={styles.page}>
      <Illustration name="waitingRoom" />
      <Text h3 bold ternary center style={styles.words}>
        {t('appointmentCard:featureSoon')}
      </Text>
      <Text h4 center style={styles.words}>
        {t('appointmentCard:incon')}
      </Text>
    </Block>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE / 2, padding: SIZES.BASE },
  words: { maxWidth: 280 },
});
