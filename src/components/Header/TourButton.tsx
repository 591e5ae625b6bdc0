/*
 * Draws a question mark or a user icon in the header; either one starts the tour and has the same
 * label.
 */
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { useStartTour } from '@/store/useStartTour';
import { IconButton } from '../IconButton';

export function TourButton({ icon }: { icon: 'question' | 'user' }) {
  return (
    <IconButton name={icon} color={COLORS.WHITE} label={t('Generic:needHelp')} onPress={useStartTour()} />
  );
}
