/*
 * Puts a spinner state and the page's identity around the platform's pull-to-refresh. A caller's
 * `refreshing` governs the spinner, even when it is false; only without it does the `pulled`
 * state, which a timer resets, take over. The page from the context ties the refresh button to its
 * header.
 */
import { use, useEffect, useState } from 'react';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { PullToRefresh } from '@/platform/pullToRefresh';
import type { PullToRefreshProps } from '@/platform/pullToRefresh/types';
import { Icon } from '../Icon';
import { RefreshedPage } from './RefreshPlace';

export { RefreshedPage, RefreshPlace } from './RefreshPlace';

interface RefreshControlProps extends Pick<PullToRefreshProps, 'style' | 'children'> {
  onRefresh?: () => void;
  /** Without it the spinner shows for two seconds after each pull. */
  refreshing?: boolean;
}

const SPIN_MS = 2000;

/** For the `refreshControl` of a scroll view or a list. */
export function RefreshControl({ onRefresh, refreshing, ...rest }: RefreshControlProps) {
  const [pulled, setPulled] = useState(false);

  // A second pull while `pulled` is true changes no state and so does not restart the timer: pulls
  // at 0 and 1.5 seconds end at 2 seconds. The cleanup stops the timer on unmount.
  useEffect(() => {
    if (!pulled) return;
    const timer = setTimeout(() => setPulled(false), SPIN_MS);
    return () => clearTimeout(timer);
  }, [pulled]);

  return (
    <PullToRefresh
      {...rest}
      refreshing={refreshing ?? pulled}
      onRefresh={() => {
        setPulled(true);
        onRefresh?.();
      }}
      color={COLORS.PRIMARY}
      page={use(RefreshedPage)}
      button={{ label: t('Generic:refresh'), face: <Icon name="refresh" size={18} /> }}
    />
  );
}
