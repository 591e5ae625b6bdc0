/*
 * Draws the pill-shaped button for the patient card and leaves it to the caller what a press does.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

export const PatientCardButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable role="button" onPress={onPress} style={styles.button}>
    <Icon name="clipboard" color={COLORS.AGORA_BTNS} />
    <Text h3 medium maxFontSizeMultiplier={1.3} color={COLORS.AGORA_BTNS} style={styles.text}>
      {t('encounterScr:patientCard')}
    </Text>
  </Touchable>
);

/**
 * The height is fixed, which is why the label's growth is capped at 1.3 times. The radius is half
 * the height, so the ends stay round if the touch target changes.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 4,
    height: SIZES.TOUCH_TARGET,
    paddingHorizontal: SIZES.BASE * 0.75,
    borderRadius: SIZES.TOUCH_TARGET / 2,
    backgroundColor: COLORS.BLACK,
  },
  text: { paddingTop: 0, textTransform: 'capitalize' },
});
