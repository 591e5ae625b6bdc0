import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { RouteParams } from '@/foundation/routes';
import { showToast } from '@/foundation/toast/toastState';
import type { PatientReview, ReviewCriterion, ReviewRatings } from '@/records';
import { useRead } from '@/store/useRead';
import { useWrite } from '@/store/useWrite';
import { CRITERIA } from '../state/criteria';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

const LONGEST_COMMENT = 250;

type Entered = ReviewRatings & { comments: string };

const valuesOf = (stored?: Partial<PatientReview>): Entered => ({
  ...(Object.fromEntries(
    CRITERIA.map(({ field }) => [field, stored?.[field] ?? 0]),
  ) as unknown as ReviewRatings),
  comments: stored?.comments ?? '',
});

const bodyOf = ({ comments, ...ratings }: Entered) => ({
  ...ratings,
  comments: comments.trim() ? comments : null,
});

/** The review of one appointment. What the patient enters lies over what is stored, so no answer can undo it. */
export function useReviewForm({ appointmentId, doctorId }: RouteParams['Review'], onSent: () => void) {
  const dispatch = useDispatch();
  const read = useRead(storedReview, (state) => state.GetPatientReviewReducer, appointmentId);
  useEffect(() => () => void dispatch(storedReview.reset()), [dispatch]);
  const stored = read.data || undefined;

  const draftKey = `review ${appointmentId}`;
  const form = useForm(valuesOf(stored), () => ({}), {}, draftKey, stored && ['comments']);
  const submit = useWrite(submitReview, {
    draftKey,
    successText: t('encounterScr:reviewSubmitSuccess'),
    onSuccess: onSent,
  });
  const update = useWrite(updateReview, {
    draftKey,
    successText: t('encounterScr:reviewUpdateSuccess'),
    onSuccess: onSent,
  });

  const { comments: comment } = form.values;
  const commentError = comment.length > LONGEST_COMMENT ? t('encounterScr:commentTooLong') : '';

  function send() {
    if (!CRITERIA.every(({ field }) => form.values[field]))
      return showToast('error', 'Please rate all feedbacks!');
    if (commentError) return showToast('error', commentError);
    const review = { ...bodyOf(form.values), appointmentId };
    if (!stored) return submit.send({ ...review, doctorId });
    update.send(JSON.stringify({ ...review, ratingId: stored.ratingId }));
  }

  return {
    read,
    isOpening: read.data === null && !read.failed,
    isStored: !!stored,
    starsFor: (field: ReviewCriterion) => form.values[field],
    rate: (field: ReviewCriterion, stars: number) => form.set(field, stars),
    comment,
    commentError,
    setComment: (comments: string) => form.set('comments', comments),
    discard: form.discard,
    send,
    busy: submit.busy || update.busy,
  };
}

export type ReviewForm = ReturnType<typeof useReviewForm>;
