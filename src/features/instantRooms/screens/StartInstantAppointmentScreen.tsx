import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { toggleBookIconAction } from '@/features/accounts/state/sessionActions';
import type { ScreenProps } from '@/foundation/routes';
import { WaitingListFeeModal } from '../components/WaitingListFeeModal';
import { useWaitingRoom } from '../hooks/useWaitingRoom';
import { checkStay } from '../state/patientStay';
import { WaitingRoom } from './WaitingRoom';

export function StartInstantAppointmentScreen(props: ScreenProps<'StartInstantAppointment'>) {
  const dispatch = useDispatch();
  const { state, actions } = useWaitingRoom(props);

  // The round button for booking lies over the main button. We hide it, or a patient who waits could book by accident.
  useFocusEffect(
    useCallback(() => {
      dispatch(toggleBookIconAction(false));
      // The consultation may have taken place while another page was open.
      dispatch(checkStay());
      return () => void dispatch(toggleBookIconAction(true));
    }, [dispatch]),
  );

  return (
    <>
      <WaitingRoom state={state} actions={actions} />
      <WaitingListFeeModal
        visible={state.isLeaveAsked}
        stay={state.stay.record}
        onHide={() => actions.setShowLeaveRoomToast(false)}
        onConfirm={actions.handleLeave}
      />
    </>
  );
}
