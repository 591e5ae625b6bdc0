import { StyleSheet, View } from 'react-native';
import { Input } from '@/components/Input';
import { Loading } from '@/components/Loading';
import { RetryRow } from '@/components/RetryRow';
import { t } from '@/foundation/i18n';
import { card, SIZES } from '@/foundation/theme';
import { CRITERIA } from '../state/criteria';
import type { ReviewForm } from '../hooks/useReviewForm';
import { RatingRow } from './RatingRow';

const LINE_HEIGHT = 20;

interface ReviewFieldsProps {
  form: ReviewForm;
  /** Each criterion takes one line. */
  compact?: boolean;
  commentLabel: string;
  commentLines: number;
}

export function ReviewFields({ form, compact, commentLabel, commentLines }: ReviewFieldsProps) {
  if (form.isOpening) return <Loading />;
  return (
    <View style={styles.fields}>
      {form.read.failed && <RetryRow onRetry={form.read.reload} />}
      <View style={styles.ratings}>
        {CRITERIA.map(({ field, label }) => (
          <RatingRow
            key={field}
            label={t(label).trim()}
            stars={form.starsFor(field)}
            onChange={(stars) => form.rate(field, stars)}
            oneLine={compact}
            disabled={form.busy}
          />
        ))}
      </View>
      <Input
        multiline
        label={commentLabel}
        placeholder={t('encounterScr:comments')}
        height={commentLines * LINE_HEIGHT + SIZES.BASE}
        value={form.comment}
        error={form.commentError}
        editable={!form.busy}
        onChangeText={form.setComment}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: SIZES.BASE },
  ratings: { ...card, gap: SIZES.BASE / 2 },
});
