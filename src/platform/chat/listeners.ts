/*
 * Passes each chat event to the functions held in one shared set, in the order they were added.
 */
import type { Chat, ChatEvent } from './types';

const listeners = new Set<(event: ChatEvent) => void>();

export const listen: Chat['listen'] = (listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const tell = (event: ChatEvent) => listeners.forEach((listener) => listener(event));
