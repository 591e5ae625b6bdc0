/*
 * Draws the three kinds of toast in place, straight from the toast configuration, so they stay on
 * the page. The button takes the other route and raises a real one through `showToast`, as an
 * error with status 500.
 */
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { toastConfig } from '@/components/Toast';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { showToast } from '@/foundation/toast/toastState';
import { Section } from './Section';

export function ToastSection() {
  // JSX reads a lower-case tag as a built-in element, so the renderers need capitalised names.
  const { success: Success, error: Failure, warning: Warning } = toastConfig;
  return (
    <Section title="Toast">
      <Block style={{ marginHorizontal: -SIZES.BASE / 2, gap: SIZES.BASE * 0.75 }}>
        <Success text2={t('healthRecords:dataAdded')} />
        <Failure text2={t('Generic:noInternetMsg')} />
        <Warning text2={t('DoctorInstantScreen:noExistingRoomError')} />
      </Block>
      <Button white text="showToast" onPress={() => showToast('error', { status: 500 })} />
    </Section>
  );
}
