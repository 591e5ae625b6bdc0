import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { t } from '@/foundation/i18n';
import { Notice } from './Notice';
import { stepStyles } from './styles';

/** In place of one part of a step; the full error page would push the rest out of sight. */
export function LoadFailed({ onRefresh }: { onRefresh: () => void }) {
  return (
    <Block style={stepStyles.group}>
      <Notice text={t('Generic:error')} />
      <Button white main text={t('Generic:refresh')} onPress={onRefresh} />
    </Block>
  );
}
