import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { ReviewFields } from '../components/ReviewFields';
import { SendReviewButton } from '../components/SendReviewButton';
import type { ReviewForm } from '../hooks/useReviewForm';

export function DoctorReview({ form, onCancel }: { form: ReviewForm; onCancel: () => void }) {
  const buttons = (
    <View style={styles.buttons}>
      {/* Cancel is never disabled, since the page has no other way out. */}
      <Button red text={t('encounterScr:cancel')} onPress={onCancel} />
      <SendReviewButton form={form} />
    </View>
  );
  return (
    <GlobalWrapper scroll footer={buttons} style={styles.page}>
      <Text h2 bold ternary center role="heading">
        {t('AppointmentDetails:thankYou')}
      </Text>
      <Text h4 center>
        {t('AppointmentDetails:notificationMsg')}
      </Text>
      <Text h3 bold ternary left style={styles.request}>
        {t('AppointmentDetails:pleaseRate')}
      </Text>
      <ReviewFields form={form} commentLabel={t('AppointmentDetails:shareYourComments')} commentLines={5} />
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE / 2 },
  request: { marginTop: SIZES.BASE / 2 },
  buttons: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
});
