import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/foundation/routes';
import { useEncounter, type Visit } from '../hooks/useEncounter';
import { useWaysOut } from '../hooks/useWaysOut';
import { noteJoinedCall } from '../state/joinedCall';
import { EncounterView } from './EncounterView';

/** The patient's. */
export function EncounterScreen({ route: { params } }: ScreenProps<'Encounter'>) {
  // The header's arrow puts its word in their place.
  const [visit] = useState(params as Visit);
  return 'appointmentId' in params ? <Call {...params} /> : <Leaving {...visit} />;
}

const Call = (visit: Visit) => <EncounterView encounter={useEncounter(visit)} />;

/** After "Yes" to the question behind the header's arrow. The call is over at once. */
function Leaving({ appointmentId }: Visit) {
  const dispatch = useDispatch();
  const { goHome } = useWaysOut(appointmentId);
  const leave = useEffectEvent(() => {
    dispatch(noteJoinedCall({}));
    goHome();
  });
  useEffect(() => leave(), []);
  return null;
}
