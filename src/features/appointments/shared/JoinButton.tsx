import { Button, type ButtonProps } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';

/** The way into a call. It looks the same wherever it stands. */
export const JoinButton = (props: Pick<ButtonProps, 'main' | 'width' | 'style' | 'onPress'>) => (
  <Button
    green
    left={<Icon name="video" color={COLORS.TEXT_TERNARY} />}
    text={t('appointmentCard:joinCall')}
    {...props}
  />
);
