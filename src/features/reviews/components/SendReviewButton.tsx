import { Button } from '@/components/Button';
import { t } from '@/foundation/i18n';
import type { ReviewForm } from '../hooks/useReviewForm';

export const SendReviewButton = ({ form, main }: { form: ReviewForm; main?: boolean }) => (
  <Button
    primary
    main={main}
    text={t(form.isStored ? 'encounterScr:resubmit' : 'encounterScr:submit')}
    loading={form.busy}
    disabled={form.busy || form.isOpening}
    onPress={form.send}
  />
);
