/*
 * Shows the loading, error and empty states together in one gallery section, in several variants
 * of size, colour and picture. Only the error and the first empty state are given callbacks.
 */
import { Block } from '@/components/Block';
import { Error } from '@/components/Error';
import { Loading } from '@/components/Loading';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { NoDataFound } from '@/components/NoDataFound';
import { showToast } from '@/components/Toast';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { Section } from './Section';

/**
 * One handler serves the refresh and button callbacks, so using them shows a toast and loads
 * nothing.
 */
const report = () => showToast('success');

export function StateSection() {
  return (
    <Section title="Loading, Error, NoDataFound">
      <Block row>
        <Loading />
        <Loading size="small" color={COLORS.RED} />
        <Loading disabled />
      </Block>
      <Block height={160}>
        <LoadingAnimation />
      </Block>
      <Error onRefresh={report} />
      <Block height={420}>
        <NoDataFound noDataImage button buttonText={t('tabs:upComing')} onPress={report} onRefresh={report} />
      </Block>
      <Block height={360}>
        <NoDataFound noRecordImage color={COLORS.ERROR} content={t('Generic:error')} />
      </Block>
      <Block height={340}>
        <NoDataFound noConversations muted />
      </Block>
    </Section>
  );
}
