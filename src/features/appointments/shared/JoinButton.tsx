import { Button, type ButtonProps } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';

interface JoinButtonProps extends Pick<ButtonProps, 'main' | 'width' | 'style' | 'onPress'> {
  /** Of the other party, where several calls can be joined. */
  name?: string;
}

/** The way into a call. It looks the same wherever it stands. */
export const JoinButton = ({ name, ...props }: JoinButtonProps) => (
  <Button
    green
    left={<Icon name="video" color={COLORS.TEXT_TERNARY} />}
    text={t('appointmentCard:joinCall')}
    accessibilityLabel={name && `${t('appointmentCard:joinCall')}, ${name}`}
    {...props}
  />
);
