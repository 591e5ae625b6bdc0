import { Notice } from '@/components/Notice';
import { RetryRow } from '@/components/RetryRow';
import { t } from '@/foundation/i18n';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';

/** Why what the room shows may not be the newest. */
export function RoomTroubles({ controls: { room, count, refresh } }: { controls: DoctorRoomControls }) {
  if (room.stage === 'lost') return <Notice text={t('Generic:noInternetMsg')} />;
  return count.failed && <RetryRow onRetry={refresh} />;
}
