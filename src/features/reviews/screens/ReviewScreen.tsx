import { GlobalWrapper } from '@/components/GlobalWrapper';
import { useLeavePage } from '@/components/useLeavePage';
import { rateApp } from '@/foundation/appStore/rateApp';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { ReviewFields } from '../components/ReviewFields';
import { SendReviewButton } from '../components/SendReviewButton';
import { useReviewForm } from '../hooks/useReviewForm';

/**
 * The shorter of the two review pages. Its route is among the appointments' pages, but the app opens only the other
 * one.
 */
export function ReviewScreen({ navigation, route }: ScreenProps<'Review'>) {
  const leavePage = useLeavePage();
  const form = useReviewForm(route.params, () => {
    if (navigation.isFocused()) navigation.navigate('Profile');
    else leavePage();
    void rateApp();
  });
  return (
    <GlobalWrapper scroll footer={<SendReviewButton main form={form} />}>
      <ReviewFields compact form={form} commentLabel={t('encounterScr:comments')} commentLines={10} />
    </GlobalWrapper>
  );
}
