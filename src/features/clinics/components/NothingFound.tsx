import { NoDataFound } from '@/components/NoDataFound';
import { t } from '@/foundation/i18n';
import type { Narrowing } from '../hooks/useNarrowing';

/** Shown in place of a list if a search finds nothing, or if there is nothing at all. */
export const NothingFound = ({ state, actions, content }: Narrowing & { content: string }) => (
  <NoDataFound
    noDataImage
    content={content}
    onRefresh={actions.refreshPage}
    button
    buttonText={t(state.isNarrowed ? 'doctorProfile:clearAll' : 'Generic:refresh')}
    onPress={actions.refreshPage}
  />
);
