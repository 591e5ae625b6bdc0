import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Input } from '@/components/Input';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { PromoCode } from '../hooks/usePromoCode';

export function PromoCodeField({ promo, disabled }: { promo: PromoCode; disabled: boolean }) {
  const accepted = promo.status === 'accepted';
  const canApply = !disabled && !accepted && !promo.isBusy;
  return (
    <Block row style={styles.row}>
      <Block flex>
        <Input
          placeholder={t('AppointmentDetails:AddAPromoCode')}
          value={promo.code}
          onChangeText={promo.type}
          onSubmitEditing={() => canApply && promo.apply()}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          disable={disabled && !accepted}
          editable={!disabled && !accepted}
          style={styles.field}
          right={
            accepted && (
              <Block accessible role="img" aria-label={t('AppointmentWizard:codeAccepted')}>
                <Icon name="success" color={COLORS.GREEN} />
              </Block>
            )
          }
        />
      </Block>
      <Button
        primary
        outline
        width="35%"
        height={SIZES.TOUCH_TARGET}
        text={t('doctorFilter:apply')}
        loading={promo.isBusy}
        disabled={!canApply}
        onPress={promo.apply}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: SIZES.BASE * 0.75 },
  field: { marginBottom: 0, backgroundColor: COLORS.GREY_LIGHT },
});
