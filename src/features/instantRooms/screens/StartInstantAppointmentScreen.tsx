import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { NoDataFound } from '@/components/NoDataFound';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { toggleBookIconAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { WaitingListFeeModal } from '../components/WaitingListFeeModal';
import { useWaitingRoom } from '../hooks/useWaitingRoom';
import { WaitingRoom } from './WaitingRoom';

type Props = ScreenProps<'StartInstantAppointment'>;

/** Opening it enters the room, so a guest signs in first. */
export function StartInstantAppointmentScreen(props: Props) {
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  if (isLoggedIn) return <Room {...props} />;
  const signIn = () => props.navigation.navigate('Account');
  return <NoDataFound noDataImage button buttonText={t('loginScreen:login')} onPress={signIn} />;
}

function Room(props: Props) {
  const dispatch = useDispatch();
  const { state, actions } = useWaitingRoom(props);

  // Who waits must not be led to book by the disc over the main button.
  useFocusEffect(
    useCallback(() => {
      dispatch(toggleBookIconAction(false));
      return () => void dispatch(toggleBookIconAction(true));
    }, [dispatch]),
  );

  return (
    <>
      <WaitingRoom state={state} actions={actions} />
      <WaitingListFeeModal
        visible={state.isLeaveAsked}
        onHide={() => actions.setShowLeaveRoomToast(false)}
        onConfirm={actions.handleLeave}
      />
    </>
  );
}
