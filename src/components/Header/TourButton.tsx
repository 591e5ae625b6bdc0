import { useDispatch } from 'react-redux';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { setIsAppFirstTimeOpen } from '@/store/actions';
import { IconButton } from '../IconButton';

/** Starts the guided tour, as on the first launch. */
export function TourButton({ icon }: { icon: 'question' | 'user' }) {
  const dispatch = useDispatch();
  return (
    <IconButton
      name={icon}
      color={COLORS.WHITE}
      label={t('Generic:needHelp')}
      onPress={() => dispatch(setIsAppFirstTimeOpen(true))}
    />
  );
}
