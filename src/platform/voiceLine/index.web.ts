import type { VoiceCallListener, VoiceLine } from './types';

const RINGS_MS = 500;
const ANSWERS_MS = 1500;

/** Numbers that are not answered, by their last digit. */
const REFUSALS: Partial<Record<string, string>> = { 1: 'Busy', 2: 'Unavailable' };

function play(target: string, listener: VoiceCallListener) {
  const refusal = REFUSALS[/(\d)@/.exec(target)?.[1] ?? ''];
  let state: 'calling' | 'talking' | 'over' = 'calling';
  const timers = [
    setTimeout(() => listener.onProgress(), RINGS_MS),
    setTimeout(() => {
      state = refusal ? 'over' : 'talking';
      if (refusal) listener.onFailed(refusal);
      else listener.onConfirmed();
    }, ANSWERS_MS),
  ];

  return {
    setMuted() {},
    terminate() {
      timers.forEach(clearTimeout);
      if (state === 'calling') listener.onFailed('Canceled');
      if (state === 'talking') listener.onEnded('Terminated');
      state = 'over';
    },
  };
}

/** Nobody is called: the stand-in rings, and then answers or refuses by itself. */
export const voiceLine: VoiceLine = { call: play };
