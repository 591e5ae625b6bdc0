/*
 * Shows what a screen displays while it loads, fails, has nothing to list or has crashed. The
 * larger states sit in blocks of a fixed height. Every callback given here is `report`, so a press
 * that reaches it answers with a success toast instead of reloading anything.
 */
import { Block } from '@/components/Block';
import { Error } from '@/components/Error';
import { CrashPage } from '@/components/ErrorBoundary/CrashPage';
import { Loading } from '@/components/Loading';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { NoDataFound } from '@/components/NoDataFound';
import { RetryRow } from '@/components/RetryRow';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { showToast } from '@/foundation/toast/toastState';
import { Section } from './Section';

/**
 * Takes no arguments, so whatever a component passes to its callback never reaches `showToast`.
 */
const report = () => showToast('success');

/**
 * In this module `Error` is the imported component, not JavaScript's class. The crash sample can
 * build a `TypeError` because that name is not shadowed; the error is only passed on, never
 * thrown.
 */
export function StateSection() {
  return (
    <>
      <Section title="Loading, Error, RetryRow">
        <Block row>
          <Loading />
          <Loading size="small" color={COLORS.RED} />
          <Loading disabled />
        </Block>
        <Block height={160}>
          <LoadingAnimation />
        </Block>
        <Error onRefresh={report} />
        <RetryRow onRetry={report} />
      </Section>
      <Section title="NoDataFound">
        <Block height={420}>
          <NoDataFound
            noDataImage
            button
            buttonText={t('tabs:upComing')}
            onPress={report}
            onRefresh={report}
          />
        </Block>
        <Block height={380}>
          <NoDataFound noRecordImage color={COLORS.ERROR} content={t('Generic:error')} />
        </Block>
        <Block height={340}>
          <NoDataFound noConversations muted />
        </Block>
      </Section>
      <Section title="CrashPage">
        <Block height={640}>
          <CrashPage error={new TypeError('undefined is not a function')} onTryAgain={report} />
        </Block>
      </Section>
    </>
  );
}
