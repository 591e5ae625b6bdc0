import { useState } from 'react';
import { RateUsModal } from '@/components/RateUsModal';
import { useLeavePage } from '@/components/useLeavePage';
import { isRatingDue } from '@/foundation/appStore/ratingSchedule';
import type { ScreenProps } from '@/foundation/routes';
import { useReviewForm } from '../hooks/useReviewForm';
import { DoctorReview } from './DoctorReview';

type Props = ScreenProps<'Encounter-Review'>;

/** The key keeps a late answer about one appointment from closing this page once it shows another. */
export const DoctorReviewScreen = (props: Props) => (
  <Page key={props.route.params.appointmentId} {...props} />
);

function Page({ navigation, route }: Props) {
  const [asksForRating, setAsksForRating] = useState(false);
  const leavePage = useLeavePage('Profile');
  const form = useReviewForm(route.params, leave);

  function goHome() {
    setAsksForRating(false);
    leavePage();
  }

  async function leave() {
    if (navigation.isFocused() && (await isRatingDue())) setAsksForRating(true);
    else if (!asksForRating) goHome();
  }

  function cancel() {
    form.discard();
    void leave();
  }

  return (
    <>
      <DoctorReview form={form} onCancel={cancel} />
      <RateUsModal visible={asksForRating} onHide={goHome} />
    </>
  );
}
