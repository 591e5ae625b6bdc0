/*
 * Draws a round red button for ending a call, whose aria-label gives the bare icon a name for
 * screen readers.
 */
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { Icon } from '../Icon';
import { RoundButton } from '../RoundButton';

export const HangUpButton = ({ onPress }: { onPress: () => void }) => (
  <RoundButton
    onlyIcon
    round
    color="red"
    aria-label={t('AppointmentsScreen:endCall')}
    icon={<Icon name="hangUp" color={COLORS.WHITE} />}
    onPress={onPress}
  />
);
