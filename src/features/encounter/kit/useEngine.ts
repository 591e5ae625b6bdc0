import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { videoCalls, type CallEngine } from '@/platform/videoCall';
import { requestCallPermissions } from './requestCallPermissions';

/** The engine of this call, once it has started. It is destroyed with the kit, even if it starts only after that. */
export function useEngine(appId: string, onFailure?: () => void) {
  const [engine, setEngine] = useState<CallEngine>();
  const fail = useEffectEvent(() => onFailure?.());

  useEffect(() => {
    let isRemoved = false;
    let created: CallEngine | undefined;
    async function start() {
      if (Platform.OS === 'android') await requestCallPermissions();
      if (isRemoved) return;
      created = await videoCalls.createEngine(appId);
      if (isRemoved) return created.destroy();
      created.enableVideo();
      setEngine(created);
    }
    start().catch((failure) => {
      console.warn('The call engine did not start', failure);
      if (!isRemoved) fail();
    });
    return () => {
      isRemoved = true;
      created?.destroy();
    };
  }, [appId]);

  return engine;
}
