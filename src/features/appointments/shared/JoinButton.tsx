import { Button, type ButtonProps } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';

interface JoinButtonProps extends Pick<ButtonProps, 'main' | 'width' | 'style' | 'onPress'> {
  /** The name of the other party, if the page offers several calls. */
  name?: string;
}

/** The button that joins a call. It looks the same on every page. */
export const JoinButton = ({ name, ...props }: JoinButtonProps) => (
  <Button
    green
    left={<Icon name="video" color={COLORS.TEXT_TERNARY} />}
    text={t('appointmentCard:joinCall')}
    accessibilityLabel={name && `${t('appointmentCard:joinCall')}, ${name}`}
    {...props}
  />
);
