import type { ReactNode } from 'react';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Notice } from '@/components/Notice';
import { RetryRow } from '@/components/RetryRow';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';

interface RoomPageProps {
  controls: DoctorRoomControls;
  footer: ReactNode;
  children: ReactNode;
}

/** The page of the doctor's open room. A line at the top says when its data may be out of date. */
export function RoomPage({ controls: { room, count, refresh }, footer, children }: RoomPageProps) {
  return (
    <GlobalWrapper scroll onRefresh={refresh} footer={footer} style={{ gap: SIZES.BASE }}>
      {room.stage === 'lost' ? (
        <Notice text={t('Generic:noInternetMsg')} />
      ) : (
        count.failed && <RetryRow onRetry={refresh} />
      )}
      {children}
    </GlobalWrapper>
  );
}
