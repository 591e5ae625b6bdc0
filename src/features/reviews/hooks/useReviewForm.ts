import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { showToast } from '@/components/Toast';
import { useDraft } from '@/foundation/forms/useDraft';
import { t } from '@/foundation/i18n';
import type { RouteParams } from '@/foundation/routes';
import type { ReviewCriterion, ReviewRatings } from '@/records';
import { useRead } from '@/store/useRead';
import { useWrite } from '@/store/useWrite';
import { CRITERIA } from '../state/criteria';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

const LONGEST_COMMENT = 250;

type Entered = Partial<ReviewRatings & { comments: string }>;

/** The review of one appointment. What the patient enters lies over what is stored, so no answer can undo it. */
export function useReviewForm({ appointmentId, doctorId }: RouteParams['Review'], onSent: () => void) {
  const dispatch = useDispatch();
  const read = useRead(storedReview, (state) => state.GetPatientReviewReducer, appointmentId);
  useEffect(() => () => void dispatch(storedReview.reset()), [dispatch]);
  const draft = `review ${appointmentId}`;
  const [entered = {}, setEntered] = useDraft<Entered>(draft);
  const enter = (change: Entered) => setEntered((held) => ({ ...held, ...change }));
  const submit = useWrite(submitReview, {
    draft,
    successText: t('encounterScr:reviewSubmitSuccess'),
    onSuccess: onSent,
  });
  const update = useWrite(updateReview, {
    draft,
    successText: t('encounterScr:reviewUpdateSuccess'),
    onSuccess: onSent,
  });

  const stored = read.data || undefined;
  const starsFor = (field: ReviewCriterion) => entered[field] ?? stored?.[field] ?? 0;
  const comment = entered.comments ?? stored?.comments ?? '';
  const commentError = comment.length > LONGEST_COMMENT ? t('encounterScr:commentTooLong') : '';

  function send() {
    if (!CRITERIA.every(({ field }) => starsFor(field)))
      return showToast('error', 'Please rate all feedbacks!');
    if (commentError) return showToast('error', commentError);
    const review = {
      accurateDiagnosis: starsFor('accurateDiagnosis'),
      appointmentId,
      callQuality: starsFor('callQuality'),
      comments: comment.trim() ? comment : null,
      effectiveAnswering: starsFor('effectiveAnswering'),
      effectiveness: starsFor('effectiveness'),
      problemExplanation: starsFor('problemExplanation'),
      punctuality: starsFor('punctuality'),
    };
    if (stored) update.send(JSON.stringify({ ...review, ratingId: stored.ratingId }));
    else submit.send({ ...review, doctorId });
  }

  return {
    read,
    isOpening: read.data === null && !read.failed,
    isStored: !!stored,
    starsFor,
    rate: (field: ReviewCriterion, stars: number) => enter({ [field]: stars }),
    comment,
    commentError,
    setComment: (comments: string) => enter({ comments }),
    discard: () => setEntered(undefined),
    send,
    busy: submit.busy || update.busy,
  };
}

export type ReviewForm = ReturnType<typeof useReviewForm>;
