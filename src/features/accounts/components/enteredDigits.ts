import { latinDigits } from '@/foundation/format/latinDigits';

/** The digits that were typed or pasted into one box of a code. The box held `held`, and now reports `text`. */
export function enteredDigits(text: string, held: string, codeLength: number) {
  const all = latinDigits(text);
  // A digit that is typed beside the box's old one, rather than over it, replaces it all the same.
  const beside = all.startsWith(held) ? all.slice(held.length) : all.endsWith(held) ? all.slice(0, -1) : all;

  // A whole SMS may hold other numbers beside the code.
  const runs = [all, beside].flatMap((entry) => entry.match(/\d+/g) ?? []);
  const code = runs.find((run) => run.length === codeLength);
  if (code) return code;

  const digits = all.replace(/\D/g, '');
  return digits.length === 2 || digits.length > codeLength ? beside.replace(/\D/g, '') : digits;
}
