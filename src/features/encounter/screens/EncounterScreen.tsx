import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/foundation/routes';
import { useEncounter, type Visit } from '../hooks/useEncounter';
import { useWaysOut } from '../hooks/useWaysOut';
import { noteJoinedCall } from '../state/joinedCall';
import { EncounterView } from './EncounterView';

/** The patient's page of a call. */
export function EncounterScreen({ route: { params } }: ScreenProps<'Encounter'>) {
  // The header's arrow replaces the route's parameters by `backEncounter`, so we keep the first ones.
  const [visit] = useState(params as Visit);
  return 'appointmentId' in params ? <Call {...params} /> : <Leaving {...visit} />;
}

const Call = (visit: Visit) => <EncounterView encounter={useEncounter(visit)} />;

/** Ends the call at once: the patient has pressed the header's arrow, and said "Yes" to its question. */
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
