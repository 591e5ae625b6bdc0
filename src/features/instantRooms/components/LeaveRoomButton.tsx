import { Button } from '@/components/Button';
import { t } from '@/foundation/i18n';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';

/** The button by which a doctor closes the room. It asks first, since this sends away everyone who waits. */
export const LeaveRoomButton = ({ controls }: { controls: DoctorRoomControls }) => (
  <Button
    red
    text={t('DoctorInstantScreen:leaveRoom')}
    loading={controls.isLeaving}
    disabled={controls.isLeaving}
    onPress={() => controls.showNotice({ text: t('DoctorInstantScreen:leaveRoomMsg'), asks: 'leave' })}
  />
);
