import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { MessageModal } from '@/components/MessageModal';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { BloodDonor } from '../hooks/useBloodDonor';

/** The blood donor's switch is blue when off, and could pass for on. So the whole box changes colour too. */
export function BloodDonorBox({ isDonor, disabled, thanks, turn }: BloodDonor) {
  const words = t(isDonor ? 'profileScreen:bloodSwitchOn' : 'profileScreen:bloodSwitchOff');
  const ink = isDonor ? COLORS.WHITE : COLORS.PRIMARY;
  return (
    <View style={[styles.box, isDonor && styles.on]}>
      <Text h5 bold left color={ink}>
        {words}
      </Text>
      <View style={styles.row}>
        <Icon name="drop" color={ink} />
        <Switch
          aria-label={words}
          value={!!isDonor}
          disabled={disabled}
          onValueChange={turn}
          trackColor={{ true: COLORS.RED, false: COLORS.PRIMARY }}
          thumbColor={COLORS.WHITE}
          ios_backgroundColor={COLORS.PRIMARY}
        />
      </View>
      <MessageModal
        visible={thanks}
        image={<Icon name="success" size={SIZES.BASE * 5} color={COLORS.SUCCESS} />}
        title={t('Generic:congratulation')}
        content={t('profileScreen:bloodSwitchOn')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...card,
    width: '55%',
    minHeight: 84,
    justifyContent: 'space-between',
    paddingVertical: SIZES.BASE * 0.625,
  },
  on: { backgroundColor: COLORS.SECONDARY },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
