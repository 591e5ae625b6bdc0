import { useSyncExternalStore } from 'react';
import { AlertWindow } from './AlertWindow.web';
import type { ShowAlert } from './types';

/** Alerts show one at a time, in the order in which they were requested. */
const waiting: Parameters<ShowAlert>[] = [];
let closed = 0;
const changes = new EventTarget();

const notify = () => changes.dispatchEvent(new Event('change'));

function subscribe(listener: () => void) {
  changes.addEventListener('change', listener);
  return () => changes.removeEventListener('change', listener);
}

function close(then?: () => void) {
  waiting.shift();
  closed += 1;
  notify();
  then?.();
}

export const alert: ShowAlert = (...request) => {
  waiting.push(request);
  notify();
};

export function AlertHost() {
  const request = useSyncExternalStore(subscribe, () => waiting[0]);
  if (!request) return null;
  const [title, message, buttons, options] = request;
  return (
    <AlertWindow
      key={closed}
      title={title}
      message={message}
      buttons={buttons}
      onChoose={(button) => close(button.onPress)}
      onDismiss={() => options?.cancelable && close(options.onDismiss)}
    />
  );
}
