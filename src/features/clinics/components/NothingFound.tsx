import { NoDataFound } from '@/components/NoDataFound';
import { t } from '@/foundation/i18n';
import type { Narrowing } from '../hooks/useNarrowing';

/** In place of a list that its search has left empty, or that has nothing at all. */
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
