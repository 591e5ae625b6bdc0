import { act } from '@testing-library/react-native';
import { settle } from './settle';

/** The `run` of an operation. Its requests wait until the test answers them; `place` says which one is meant. */
export function heldAnswers<Payload, Data>() {
  const waiting: { resolve(data: Data): void; reject(failure: unknown): void }[] = [];
  const asked: Payload[] = [];
  return {
    asked,
    run: (payload: Payload) =>
      new Promise<Data>((resolve, reject) => {
        asked.push(payload);
        waiting.push({ resolve, reject });
      }),
    answer: (place: number, data: Data) => act(async () => (waiting[place]?.resolve(data), settle())),
    fail: (place: number, failure: unknown) => act(async () => (waiting[place]?.reject(failure), settle())),
  };
}
