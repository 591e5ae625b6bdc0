import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/foundation/routes';
import { useEncounter, type Visit } from '../hooks/useEncounter';
import { useWaysOut } from '../hooks/useWaysOut';
import { noteJoinedCall } from '../state/joinedCall';
import { EncounterView } from './EncounterView';

/** The patient's. */
export const EncounterScreen = ({ route: { params } }: ScreenProps<'Encounter'>) =>
  'appointmentId' in params ? <Call {...params} /> : <Leaving />;

const Call = (visit: Visit) => <EncounterView encounter={useEncounter(visit)} />;

/** After "Yes" to the question behind the header's arrow. The call is over at once. */
function Leaving() {
  const dispatch = useDispatch();
  const { goHome } = useWaysOut();
  const leave = useEffectEvent(() => {
    dispatch(noteJoinedCall({}));
    goHome();
  });
  useEffect(() => leave(), []);
  return null;
}
