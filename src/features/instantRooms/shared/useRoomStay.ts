import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { parseJson } from '@/foundation/format/parseJson';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { PatientRoomStay } from '@/records';

/** The patient's place in a doctor's room, as long as it has not been given up. */
export function useRoomStay() {
  const isFocused = useIsFocused();
  const [stay, setStay] = useState<PatientRoomStay>();
  useEffect(() => {
    if (!isFocused) return;
    void deviceStorage
      .get('isSubbed')
      .then((text) => setStay(parseJson<PatientRoomStay>(text)), console.warn);
  }, [isFocused]);
  return stay?.channelName ? stay : undefined;
}
