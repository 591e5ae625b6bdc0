import { Button } from '@/components/Button';
import { t } from '@/foundation/i18n';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';

/** Asks first: leaving sends away everyone who waits. */
export const LeaveRoomButton = ({ controls }: { controls: DoctorRoomControls }) => (
  <Button
    red
    text={t('DoctorInstantScreen:leaveRoom')}
    loading={controls.isLeaving}
    disabled={controls.isLeaving}
    onPress={() => controls.showNotice({ text: t('DoctorInstantScreen:leaveRoomMsg'), asks: 'leave' })}
  />
);
