import { announce } from '../announce';
import { failureText } from '../api';

export type ToastType = 'success' | 'error' | 'warning';

interface ToastOptions {
  /** In place of the type's own title. */
  text1?: string;
  /** The error does not come from the page in view, so `hideErrorToast()` leaves it there. */
  ofElsewhere?: boolean;
  onShow?: () => void;
  onHide?: () => void;
}

export interface Toast extends ToastOptions {
  type: ToastType;
  text2: string;
  /** The toast has moved to another host, which draws it anew. A screen reader must not say it again. */
  hasMoved?: boolean;
}

const SHOWN_MS: Record<ToastType, number> = { success: 4000, warning: 4000, error: 6000 };

/** After about this time a browser's screen reader has begun to say the toast. */
const HEARD_MS = 300;

let toast: Toast | undefined;
let shownAt = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
/** The mounted hosts, from the lowest to the topmost. Only the topmost draws the toast. */
let hosts: string[] = [];
const listeners = new Set<() => void>();

const notify = () => listeners.forEach((listener) => listener());

/** `detail` is a text or any thrown value. A new toast replaces the one that shows. */
export function showToast(type: ToastType, detail?: unknown, options: ToastOptions = {}): void {
  hideToast();
  const text2 = failureText(detail, type === 'success' ? 'Generic:success' : 'Generic:error');
  toast = { ...options, type, text2 };
  shownAt = performance.now();
  clearTimeout(timer);
  timer = setTimeout(hideToast, SHOWN_MS[type]);
  notify();
  announce(text2);
  options.onShow?.();
}

export function hideToast(): void {
  const gone = toast;
  clearTimeout(timer);
  toast = undefined;
  notify();
  gone?.onHide?.();
}

/** Removes the error of the last try, which must not stand over the success of the next one. */
export function hideErrorToast(alsoOfElsewhere = false): void {
  if (toast?.type === 'error' && (alsoOfElsewhere || !toast.ofElsewhere)) hideToast();
}

export const isToastShown = () => !!toast;

export function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function setHosts(next: string[]) {
  const isHeard = performance.now() - shownAt > HEARD_MS;
  if (toast && isHeard && next.at(-1) !== hosts.at(-1)) toast = { ...toast, hasMoved: true };
  hosts = next;
  notify();
}

export function addHost(host: string, onTop: boolean) {
  setHosts(onTop ? [...hosts, host] : [host, ...hosts]);
  return () => setHosts(hosts.filter((other) => other !== host));
}

export const toastOf = (host: string) => (hosts.at(-1) === host ? toast : undefined);
